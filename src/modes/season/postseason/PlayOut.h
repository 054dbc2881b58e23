#pragma once

#include "modes/season/SeasonSeries.h"

namespace Season::Utility {

/// Ends all games that a stage of the post-season still needs: those of the last series are played, the others just get
/// a score. Gives the index of the first round that it played; nothing when a round fails, or the stage is decided or
/// still waits for a team.
std::optional<int> PlayOutStage(SeasonSeries stage);

}  // namespace Season::Utility
