#pragma once

#include "league/MatchTypes.h"

struct RankGradeIconUI;
struct TurnVersusActivePointGrade;
namespace Match {
class DataManager;
}

namespace TurnVersus {

struct MatchInfo;

/// How an open match stands after its latest half-inning. The server gets the value, too, when the user reminds the
/// opponent of their turn.
GAME_ENUM(MatchState, int, None, TookTheLead, LostTheLead, Equalised, WasEqualised, BigInning, OthersBigInning,
          CloseGame, ScoredFirst, Rout)

namespace Utility {

/// True if the user is the home side; false, with a log line, if the match is between others.
bool IsMyHome(int awayUserIDx, int homeUserIDx);
inline bool IsMyTurn(Match::InningType inningType, bool isMyHome) {
  return isMyHome == (inningType == Match::InningType::Bottom);
}
MatchState GetMatchState(const MatchInfo& info);
struct StateTexts {
  StringId stateTitle, stateDesc;
};
/// Empty for `None`.
std::optional<StateTexts> GetStringByMatchState(MatchState state);
/// Returns a text like "Top 7".
std::string GetHalfName(int inning, Match::InningType half);
/// Shows the grade's emblem and its name.
void ShowGrade(const RankGradeIconUI& icon, const TurnVersusActivePointGrade* grade);
/// Makes the match show that side's players with the records of their real seasons; false if there is no such team.
bool BuildRealPlayerRecords(Match::DataManager& matchMgr, Match::FieldType fieldType);

}  // namespace Utility
}  // namespace TurnVersus
