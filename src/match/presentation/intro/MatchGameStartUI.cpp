/*
 * Fills in both teams and the park once, in `Init`, so the match's teams must exist by then. A
 * state that begins later only shows or hides the panel.
 */
#include "match/presentation/intro/MatchGameStartUI.h"

#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "ui/screens/UIUtil.h"

using Match::Instance::dataMgr;

COMPONENT(MatchGameStartUI)

void MatchGameStartUI::Describe(Fields& f) { FIELDS(ui_AwayTeam, ui_HomeTeam, label_StadiumName); }

void MatchGameStartUI::Init() {
  ui_AwayTeam.Apply(*gameMgr().awayTeam);
  ui_HomeTeam.Apply(*gameMgr().homeTeam);
  if (dataMgr->isAllStar()) {
    UIUtil::SetActive(ui_AwayTeam.label_ModeInfo, false);
    UIUtil::SetActive(ui_HomeTeam.label_ModeInfo, false);
  }
  UIUtil::SetLabel(label_StadiumName, Manage::Utility::GetStadiumName(dataMgr->setInfo.stadiumID));
}

bool MatchGameStartUI::IsShownIn(StateType state) const {
  // Being continued is not enough to skip the introduction: a continued season match still shows
  // it.
  bool isResumedTurnVersus = gameMgr().isTurnVersus() && dataMgr->isContinuGame();
  return state == StateType::MatchInfo && !gameMgr().isHomerun() && !isResumedTurnVersus;
}
