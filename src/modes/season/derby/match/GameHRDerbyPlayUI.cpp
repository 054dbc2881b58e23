/*
 * Builds the host of the derby match's screens. Each slot is filled from a named child of the
 * template, then the menu, pause and option screens are tied together, and everything starts
 * hidden.
 */
#include "modes/season/derby/match/GameHRDerbyPlayUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"

TEMPLATE("GamePlay/HRDerbyPlayUI", GameHRDerbyPlayUI)

void GameHRDerbyPlayUI::Init() {
  // The slots have to exist before LoadUI fills them. Max comes after the last screen in the enum,
  // so it serves as their number.
  MakeSlots(MatchUI::Max);
  LoadUI(MatchUI::Start, "StartUI");
  LoadUI(MatchUI::Reward, "RewardUI");
  LoadUI(MatchUI::Timer, "TimerUI");
  LoadUI(MatchUI::Record, "RecordUI");
  LoadUI(MatchUI::Concentrate, "ConcentrateUI");
  LoadUI(MatchUI::Result, "ResultUI");
  auto uiPause = LoadUI<MatchPausePopupUI>(MatchUI::Pause, "PausePopupUI");
  LoadUI(MatchUI::HitResult, "HitResultUI");
  auto uiOption = LoadUI<GameOptionUI>(MatchUI::Option, "OptionUI");
  auto gameMenuUI = LoadUI<MatchGameMenuUI>(MatchUI::GameMenu, "GameMenuUI");
  OfferPause(*gameMenuUI, *uiPause, *uiOption);
  SetActiveAll(false);
}

bool GameHRDerbyPlayUI::IsShownIn(StateType state) const {
  // The comparison relies on the order of StateType: the states after GameExit hide the host.
  return state <= StateType::GameExit && state != StateType::PlayerStatusView && gameMgr().isHomerunDerby();
}
