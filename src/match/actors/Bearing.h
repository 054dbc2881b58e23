#pragma once

class Object;
class PlayerManager;

namespace Match {
class GameManager;
class Player;
}  // namespace Match

// How the players carry themselves, where the game itself does not ask for it.

/// Keeps the feet of a person's model where they stand.
void PlantFeet(Object& model);
/// To his place for the next pitch. If that is no more than a step away, he takes it while his motions blend.
void ReturnTo(Match::Player& player, Vec3 place, bool bForce = false);
/// Between two plays the pitcher catches the ball that comes back to him.
void TakeThrowBack(Match::GameManager& game);
/// After a foul the catcher gets up and throws another ball to the pitcher.
void ThrowNewBall(const PlayerManager& players);
/// The glove of whoever means to catch the ball goes to meet it.
void PointGloves(const Match::GameManager& game);
/// A fielder stands beside his bag, with a foot against it, and leaves the rest of it to the runner.
void LeaveBagsToRunners(const PlayerManager& players);
/// Who runs or walks over the field goes round the others, and the batter keeps to the dirt on his way to first.
void KeepToLanes(const Match::GameManager& game);
/// While the ball is in play the plate umpire leaves the catcher room, and under a foul pop the batter does. Whoever
/// scores without a throw has the plate to himself.
void ClearThePlate(const Match::GameManager& game);
/// The umpires at the bases stand aside from whoever takes a batted ball.
void ClearFieldersWay(const Match::GameManager& game);
/// Infielders who stand by are glad of an out that ends the play.
void CheerTheOut(const PlayerManager& players);
