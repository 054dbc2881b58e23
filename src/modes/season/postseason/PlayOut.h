#pragma once

#include "modes/season/SeasonSeries.h"

namespace Season::Utility {

/// Plays all rounds that are left of a stage of the post-season. The final's games are simulated; all others just get a
/// random score. Returns the index of the first round that it played. Returns nothing if the stage is decided or still
/// lacks a team, or if a round couldn't be played.
std::optional<int> PlayOutStage(SeasonSeries stage);

}  // namespace Season::Utility
