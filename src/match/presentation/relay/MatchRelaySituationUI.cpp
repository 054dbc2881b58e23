#include "match/presentation/relay/MatchRelaySituationUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/GameUISetting.h"
#include "match/presentation/playbyplay/MatchSituationListUI.h"
#include "match/presentation/playbyplay/MatchSituationViewUI.h"
#include "match/presentation/simulation/SimulTeamHeader.h"

COMPONENT(MatchRelaySituationUI)

void MatchRelaySituationUI::Describe(Fields& f) {
  FIELDS(unit_AwayInfo, unit_HomeInfo, list_Away, list_Home, uiSituation, go_Situation);
}

void MatchRelaySituationUI::Init() {
  unit_AwayInfo->Apply(*gameMgr().awayTeam);
  unit_HomeInfo->Apply(*gameMgr().homeTeam);
  list_Away->onClickButton = list_Home->onClickButton = {uiSituation.get(), &MatchSituationViewUI::OpenInGame};
  uiSituation->onClickButton = {this, [this] { uiSituation->SetActive(false); }};
}

bool MatchRelaySituationUI::Shuts() { return uiSituation->ShutsInGame(); }

void MatchRelaySituationUI::Apply() {
  OnUpdate(gameMgr().GetGameState());
  if (!isUpToDate) UpdateSituation();
}

void MatchRelaySituationUI::OnUpdate(StateType) { go_Situation->SetActive(!GameUISetting::isSimulLineup); }

// A new play joins the list only after the other screens have shown it.
void MatchRelaySituationUI::OnExit(StateType state) {
  if (state == StateType::TurnEnd) UpdateSituation();
}

void MatchRelaySituationUI::UpdateSituation() {
  isUpToDate = true;
  bool isTop = gameMgr().gameInfo.inningType() == Match::InningType::Top;
  list_Away->SetActive(isTop);
  list_Home->SetActive(!isTop);
  (isTop ? list_Away : list_Home)->Refresh();
  if (uiSituation->isActive()) uiSituation->ApplyInGame();
}
