#pragma once

#include "modes/season/SeasonSeries.h"

namespace Season::Utility {

/// Draws the scores of all games that a stage of the post-season still needs. Gives the index of the first round that
/// it played; nothing when a round fails, or the stage is decided or still waits for a team.
std::optional<int> PlayOutStage(SeasonSeries stage);

}  // namespace Season::Utility
