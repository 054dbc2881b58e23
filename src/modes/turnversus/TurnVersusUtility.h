#pragma once

#include "match/core/MatchTypes.h"

struct RankGradeIconUI;
struct TurnVersusActivePointGrade;
namespace Match {
class DataManager;
}

namespace TurnVersus {

struct MatchInfo;

/// How an open match stands after its latest half. The numbers go to the server with a push.
GAME_ENUM(MatchState, int, None, TookTheLead, LostTheLead, Equalised, WasEqualised, BigInning, OthersBigInning,
          CloseGame, ScoredFirst, Rout)

namespace Utility {

/// False, with a log line, for a match of others.
bool IsMyHome(int awayUserIDx, int homeUserIDx);
inline bool IsMyTurn(Match::InningType inningType, bool isMyHome) {
  return isMyHome == (inningType == Match::InningType::Bottom);
}
MatchState GetMatchState(const MatchInfo& info);
struct StateTexts {
  StringId stateTitle, stateDesc;
};
/// Nothing for `None`.
std::optional<StateTexts> GetStringByMatchState(MatchState state);
/// "Top 7"
std::string GetHalfName(int inning, Match::InningType half);
/// The emblem with the grade's name.
void ShowGrade(const RankGradeIconUI& icon, const TurnVersusActivePointGrade* grade);
/// Gives the players of that side their real seasons as the records that the match shows; false without that team.
bool BuildRealPlayerRecords(Match::DataManager& matchMgr, Match::FieldType fieldType);

}  // namespace Utility
}  // namespace TurnVersus
