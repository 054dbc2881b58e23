#pragma once

#include "league/MatchTypes.h"

namespace Net {
struct SeasonMatchResult;
}

// Reports the user's season games, the all-star game included, to the game-event log.
namespace SeasonLog {

/// `itemID` is the ticket with which the user paid for a quick game, which is simulated at once; 0 without one.
void MatchStart(int itemID);
void MatchReStart();
/// The user leaves the game, to resume it later.
void MatchPause(Match::PlayModuleType module);
void MatchEnd(const Net::SeasonMatchResult& result);

}  // namespace SeasonLog
