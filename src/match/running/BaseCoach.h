#pragma once

/// Stands by the baselines and watches ball and runners for the user.
namespace BaseCoach {

/// Whether a runner whom the user sends on to that base now, 2 to 4, should be there before the ball.
bool WavesTo(int base);

}  // namespace BaseCoach
