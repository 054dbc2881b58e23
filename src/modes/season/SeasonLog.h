#pragma once

#include "match/core/MatchTypes.h"

namespace Net {
struct SeasonMatchResult;
}

// What the user's games of a season, the all-star game too, tell the game-event log.
namespace SeasonLog {

/// `itemID` is the ticket that it took, or 0.
void MatchStart(int itemID);
void MatchReStart();
/// He leaves it, to go on later.
void MatchPause(Match::PlayModuleType module);
void MatchEnd(const Net::SeasonMatchResult& result);

}  // namespace SeasonLog
