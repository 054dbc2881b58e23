#include "modes/turnversus/play/GameTurnVersusPlayUI.h"

#include "match/core/GameManager.h"
#include "modes/turnversus/play/GameTurnVersusResultUI.h"

TEMPLATE("GamePlay/TurnVersusPlayUI", GameTurnVersusPlayUI)

void GameTurnVersusPlayUI::Init() {
  MakeSlots(MatchUI::Max);
  LoadUI(MatchUI::Start, "StartUI");
  resultUI = LoadUI<GameTurnVersusResultUI>(MatchUI::Result, "ResultUI");
  LoadUI(MatchUI::TurnResult, "TurnResultUI");
}

bool GameTurnVersusPlayUI::IsShownIn(StateType state) const {
  return state <= StateType::GameExit && gameMgr().isTurnVersus();
}
