#include "modes/results/GameRecordTabsUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/core/GameResult.h"
#include "match/presentation/playbyplay/MatchSituationRecordUI.h"
#include "modes/results/MatchPlayerRecordListUI.h"

TEMPLATE("Results/GameRecordTabs", GameRecordTabsUI)

void GameRecordTabsUI::Describe(Fields& f) { FIELDS(uiTap, uiSituationRec, uiPitcherRec, uiBatterRec); }

void GameRecordTabsUI::Init() {
  uiPitcherRec->Init();
  uiBatterRec->Init();
  uiTap->onClickTap = {this, &GameRecordTabsUI::SetActiveTap};
}

void GameRecordTabsUI::Apply(const Match::GameResult& result, bool isHome, const std::string& awayTeam,
                             const std::string& homeTeam) {
  const TeamRecord& own = isHome ? *result.homeTeamRecord : *result.awayTeamRecord;
  const TeamRecord& other = isHome ? *result.awayTeamRecord : *result.homeTeamRecord;
  uiSituationRec->Apply(*result.gameSituation, &own, &other, awayTeam, homeTeam, false);
  uiPitcherRec->ApplyTeam(own);
  uiBatterRec->ApplyTeam(own);
  uiTap->Apply(currTap);
  SetActiveTap(currTap);
}

void GameRecordTabsUI::SetActiveTap(Tap tab) {
  currTap = tab;
  uiSituationRec->SetActive(tab == Tap::Match);
  uiPitcherRec->SetActive(tab == Tap::Pitcher);
  uiBatterRec->SetActive(tab == Tap::Batter);
  if (tab == Tap::Match) uiSituationRec->RefreshTextUI();
}
