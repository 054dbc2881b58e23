/*
 * Fills the screen shown before a match. Apply writes the week, stadium and teams once, and after
 * that RefreshTime moves only the timer.
 */
#include "modes/turnversus/lobby/TurnVersusStartUI.h"

#include "app/text/TextUtility.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/presentation/widgets/ControlTimerUI.h"
#include "modes/teams/MatchStartTeamInfo.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TurnVersus/TurnVersusStart", TurnVersusStartUI)

void TurnVersusStartUI::Describe(Fields& f) {
  FIELDS(label_weekly, label_StadiumInfo, uiTimer, uiAwayTeam, uiHomeTeam);
}

void TurnVersusStartUI::Apply(float time) {
  constexpr StringId kWeek{915030};
  // The match data, its team manager and both teams must be set up before Apply, since each is
  // dereferenced here.
  const Match::DataManager& setUp = *TurnVersusManager::matchDataMgr();
  UIUtil::SetLabel(label_weekly, Manage::Utility::GetStringFormat(kWeek, TurnVersusManager::Inst().weeklyNo()));
  UIUtil::SetLabel(label_StadiumInfo, Manage::Utility::GetStadiumName(setUp.setInfo.stadiumID));
  uiAwayTeam->Apply(*setUp.teamMgr->awayTeam());
  uiHomeTeam->Apply(*setUp.teamMgr->homeTeam());
  uiTimer->Apply(time);
}

void TurnVersusStartUI::RefreshTime(float time) { uiTimer->RefreshTime(time); }
