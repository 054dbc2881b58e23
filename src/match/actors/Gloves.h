#pragma once

class PlayerManager;

namespace Match {
class GameManager;
}

// The ball and the fielders' gloves, where no rule asks for it.

/// After a foul the catcher gets up and throws another ball to the pitcher.
void ThrowNewBall(const PlayerManager& players);
/// Between two plays the pitcher catches the ball that comes back to him.
void TakeThrowBack(Match::GameManager& game);
/// The glove of whoever means to catch the ball goes to meet it.
void PointGloves(const Match::GameManager& game);
