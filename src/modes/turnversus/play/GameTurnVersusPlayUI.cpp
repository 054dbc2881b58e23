#include "modes/turnversus/play/GameTurnVersusPlayUI.h"

#include "match/core/GameManager.h"
#include "match/core/scene/GamePlayScene.h"
#include "match/core/scene/GamePlaySceneUI.h"
#include "modes/turnversus/messages/TurnVersusMatchProtocol.h"
#include "modes/turnversus/play/GameTurnVersusResultUI.h"
#include "shell/bars/MainTopUI.h"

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

SCENE_ANSWER(GamePlayScene, A_TURNVERSUS_MATCH_INNING_END) {
  auto reward = TurnVersusMatchProtocol::OnRecv_A_TURNVERSUS_MATCH_INNING_END(in);
  if (!reward) return;
  MainTopUI::RefreshMyMoney();
  if (auto screens = scene->sceneUI->Get<GameTurnVersusPlayUI>(MatchScreen::TurnVersusPlay))
    screens->resultUI->Open(*reward);
}
