#pragma once

namespace Versus {

GAME_ENUM(eStatus, int, None, Main, FriendlyHost = 11, FriendlyWait, FriendlyResult, FriendlyResultEx, MatchStart = 21,
          MatchFinish, MatchResult, MatchResultEx)
/// The first two are the ranked modes, in which matches bring or cost points: played by hand, and simulated.
GAME_ENUM(eModeType, int, Action, Simulation, Friendly, Max)
/// What a match is played for: rank points, promotion to the next class, or staying in the class. The user's rank
/// points decide on the class.
GAME_ENUM(eBalanceType, int, Rank, Challenger, Demotion)
GAME_ENUM(eInningType, int, Inning1 = 1, Inning3 = 3, Inning4, Inning6 = 6, Inning9 = 9)

// Three ways to number the rankings: `eRankType` is for requests, `eRankKind` for screens and rewards, and
// `eRankRecordType` for the user's own places.
GAME_ENUM(eRankType, int, RankPoint, ClassPoint, MaxSuccessive, HomeRun, StrikeOut, Max)
GAME_ENUM(eRankKind, int, UserRank, UserClass, MaxSuccessive, HomeRun, StrikeOut, Max)
GAME_ENUM(eRankRecordType, int, UserRank, Successive, HomeRun, StrikeOut, Max)

}  // namespace Versus
