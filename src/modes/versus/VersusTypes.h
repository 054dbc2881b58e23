/*
 * Numbers the stages, modes and lengths of versus play.
 */
#pragma once

namespace Versus {

// Unnumbered values count on from the one before: `FriendlyWait` is 12 and `MatchFinish` 22.
GAME_ENUM(eStatus, int, None, Main, FriendlyHost = 11, FriendlyWait, FriendlyResult, FriendlyResultEx, MatchStart = 21,
          MatchFinish, MatchResult, MatchResultEx)
GAME_ENUM(eModeType, int, Action, Simulation, Friendly, Max)
GAME_ENUM(eInningType, int, Inning1 = 1, Inning3 = 3, Inning4, Inning6 = 6, Inning9 = 9)

}  // namespace Versus
