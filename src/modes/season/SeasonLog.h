#pragma once

#include "match/core/MatchTypes.h"

namespace Net {
struct SeasonMatchResult;
}

// Reports the user's season games, the all-star game included, to the game-event log.
namespace SeasonLog {

/// `itemID` is the quick ticket that the game cost, or 0.
void MatchStart(int itemID);
void MatchReStart();
/// The user leaves the game, to resume it later.
void MatchPause(Match::PlayModuleType module);
void MatchEnd(const Net::SeasonMatchResult& result);

}  // namespace SeasonLog
