/*
 * Loads the screens of a simulated match and leaves the menus to `ComputerPlayHost`. It adds one
 * thing to the lineup button: after the base class has entered the lineup, the situation screen is
 * shown or hidden anew.
 */
#include "match/presentation/hosts/MatchSimulPlayUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"
#include "match/presentation/simulation/GameSimulLineupUI.h"
#include "match/presentation/simulation/GameSimulMenuUI.h"
#include "match/presentation/simulation/MatchSimulSituationUI.h"

TEMPLATE("GamePlay/SimulPlayUI", MatchSimulPlayUI)

void MatchSimulPlayUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  gameMenuUI = LoadUI<MatchGameMenuUI>(GameMenu, "GameMenuUI");
  LoadUI(ScoreBoard, "ScoreBoardUI");
  LoadUI(HitResult, "HitResultUI");
  situationUI = LoadUI<MatchSimulSituationUI>(Situation, "SituationUI");
  LoadUI(GetScore, "GetScoreUI");
  LoadUI(InningChange, "InningChangeUI");
  LoadUI(ChangeView, "ChangeViewUI");
  lineupUI = LoadUI<GameSimulLineupUI>(Lineup, "LineupUI");
  simulMenuUI = LoadUI<GameSimulMenuUI>(SimulMenu, "SimulMenuUI");
  pausePopupUI = LoadUI<MatchPausePopupUI>(PausePopup, "PausePopupUI");
  optionUI = LoadUI<GameOptionUI>(GameOption, "OptionUI");
  // Comes last, since it dereferences the menu, lineup, pause and option screens loaded above.
  ConnectMenus();
}

void MatchSimulPlayUI::OnLineup() {
  ComputerPlayHost::OnLineup();
  // A press on the button does not change the match state, so the screen's own rule is asked here,
  // after the lineup has been entered.
  situationUI->SetActive(situationUI->IsShownIn(gameMgr().GetGameState()));
}
