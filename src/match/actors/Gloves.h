#pragma once

class PlayerManager;

namespace Match {
class GameManager;
}

// Throws between the plays, and gloves that reach for the ball. No rule depends on them.

/// After a foul the catcher gets up and throws another ball to the pitcher.
void ThrowNewBall(const PlayerManager& players);
/// Throws the ball back between two plays: from `hand` to the pitcher, who will stand at `place`.
void ThrowBack(Match::GameManager& game, Vec3 hand, Vec3 place);
/// True while a ball that is thrown back is in the air.
bool IsThrownBack(const Match::GameManager& game);
void TakeThrowBack(Match::GameManager& game);
/// Lets the fielder who is about to catch the ball reach for it with his glove.
void PointGloves(const Match::GameManager& game);
