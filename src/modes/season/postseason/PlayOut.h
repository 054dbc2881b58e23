#pragma once

#include "modes/season/SeasonSeries.h"

namespace Season::Utility {

/// Finishes all games that a stage of the post-season still needs: the final's are simulated, all others just get a
/// random score. Returns the index of the first finished round; nothing if one fails, or the stage is decided or lacks
/// a team.
std::optional<int> PlayOutStage(SeasonSeries stage);

}  // namespace Season::Utility
