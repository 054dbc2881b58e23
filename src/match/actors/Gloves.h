#pragma once

class PlayerManager;

namespace Match {
class GameManager;
}

// The ball and the fielders' gloves, where no rule asks for it.

/// After a foul the catcher gets up and throws another ball to the pitcher.
void ThrowNewBall(const PlayerManager& players);
/// Between two plays: an easy throw from that hand to the pitcher, who will stand at `place`.
void ThrowBack(Match::GameManager& game, Vec3 hand, Vec3 place);
/// It has left the hand, and he has yet to catch it.
bool IsThrownBack(const Match::GameManager& game);
void TakeThrowBack(Match::GameManager& game);
/// The glove of whoever means to catch the ball goes to meet it.
void PointGloves(const Match::GameManager& game);
