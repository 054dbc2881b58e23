#pragma once

/// Watches the ball and the runners, and advises the user whether to send a runner on.
namespace BaseCoach {

/// True if the runner whom the user can now send to this base (2 to 4) should be there before the ball.
bool WavesTo(int base);

}  // namespace BaseCoach
