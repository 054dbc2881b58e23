/*
 * Works out what the turn versus screens say about a match and prepares a side's player records.
 * `GetMatchState` reduces the scores to one state, which `GetStringByMatchState` turns into text
 * ids. The other functions stand alone.
 */
#include "modes/turnversus/TurnVersusUtility.h"

#include "app/text/TextUtility.h"
#include "cards/records/RealRecord.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/GameLoader.h"
#include "modes/turnversus/TurnVersusRecords.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

namespace TurnVersus::Utility {

bool IsMyHome(int awayUserIDx, int homeUserIDx) {
  int userKey = UserBase::Inst().nUserKey();
  if (userKey != awayUserIDx && userKey != homeUserIDx)
    Log::Error("[TURN.VS] user key is error! : User({0}), Away({1}), Home({2})", userKey, awayUserIDx, homeUserIDx);
  return userKey != awayUserIDx && userKey == homeUserIDx;
}

// The first condition that fits wins, so the order matters: a first half-inning of 5:0 is
// `ScoredFirst`, not `BigInning`.
MatchState GetMatchState(const MatchInfo& info) {
  using enum MatchState;
  constexpr int kBigInning = 4, kRout = 10, kClose = 2;
  int mine = info.myScore(), others = info.otherScore(), lead = mine - others, latest = info.latestInningScore;
  // The latest half-inning was played by the user who is waiting now.
  if (lead == 0 && latest > 0) return info.isMyTurn ? WasEqualised : Equalised;
  // Taking the latest runs away must leave the opponent level or behind. At 3:5 with 2 latest runs
  // it was 3:3 before, which counts too.
  if (info.isMyTurn && lead < 0 && mine > 0 && latest >= -lead) return LostTheLead;
  if (!info.isMyTurn && lead > 0 && others == 0 && latest == mine) return ScoredFirst;
  if (!info.isMyTurn && lead > 0 && others > 0 && latest >= lead) return TookTheLead;
  if (latest >= kBigInning) return info.isMyTurn ? OthersBigInning : BigInning;
  // Only the user's own lead counts; being 10 behind ends as `None`, and so does 0:0.
  if (lead >= kRout) return Rout;
  return std::abs(lead) <= kClose && mine + others > 0 ? CloseGame : None;
}

std::optional<StateTexts> GetStringByMatchState(MatchState state) {
  constexpr int kFirstTitle = 915066, kFirstDesc = 915075;
  if (state == MatchState::None) return {};
  // Both id ranges follow the order of the enum, and `None` has no text: `TookTheLead` gets 915066
  // and 915075, `Rout` 915074 and 915083.
  return StateTexts{{kFirstTitle + ToInt(state) - 1}, {kFirstDesc + ToInt(state) - 1}};
}

std::string GetHalfName(int inning, Match::InningType half) {
  constexpr StringId kTopOf{915021}, kBottomOf{915022};
  return Manage::Utility::GetStringFormat(half == Match::InningType::Top ? kTopOf : kBottomOf, inning);
}

void ShowGrade(const RankGradeIconUI& icon, const TurnVersusActivePointGrade* grade) {
  icon.Apply(grade);
  if (grade) UIUtil::SetLabel(icon.label_Name, grade->GradeName);
}

bool BuildRealPlayerRecords(Match::DataManager& matchMgr, Match::FieldType fieldType) {
  Ptr<Match::TeamInfo> team = matchMgr.teamMgr->GetTeam(fieldType);
  if (!team) return false;
  // An existing loader is kept, as it may already hold the records of the other side.
  if (!matchMgr.gameLoader) {
    matchMgr.gameLoader = MakePtr<Match::GameLoader>();
    matchMgr.gameLoader->playType = matchMgr.playType;
    matchMgr.gameLoader->playQuick = matchMgr.playQuick;
  }
  Match::GameLoader& loader = *matchMgr.gameLoader;
  auto& records = (fieldType == Match::FieldType::Away ? loader.awayTeamInfo : loader.homeTeamInfo).seasonRecords;
  records.clear();
  for (const Ptr<PlayerBase>& card : team->players) {
    // Empty places are skipped, so an index into the records need not match one into `players`.
    if (card) records.push_back(MakePtr<RealRecord>(*card));
  }
  return true;
}

}  // namespace TurnVersus::Utility
