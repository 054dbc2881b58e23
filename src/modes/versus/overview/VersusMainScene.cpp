#include "modes/versus/overview/VersusMainScene.h"

#include "modes/versus/VersusManager.h"
#include "modes/versus/boxes/VersusWeeklyRewardBoxUI.h"
#include "modes/versus/messages/VersusMessages.h"
#include "modes/versus/overview/VersusMainSceneUI.h"
#include "modes/versus/scene/VersusScene.h"

void VersusMainScene::Enter() {
  VersusLobbyScene::Enter();
  versusMainUI =
      scene.sceneUI->ActiveUI<VersusMainSceneUI>(VersusSceneUI::UIType::VersusMain, "Versus/VersusMainSceneUI");
  uiTopBarBox = versusMainUI->uiTopBarBox;
  for (const auto& item : versusMainUI->items) {
    item->onHistory = {this, &VersusMainScene::OnClickRankHistory};
    item->onPrevResult = {this, &VersusMainScene::OnClickPrevResult};
    item->onMatchJoin = &VersusMainScene::OnClickMatchJoin;
  }
  Refresh();
}

void VersusMainScene::Refresh() { versusMainUI->Apply(VersusManager::Inst()); }

void VersusMainScene::OnClickRankHistory(VersusInfo& info) {
  VersusManager::Inst().SetModeType(info.modeType());
  scene.sceneProtocol.OnSene_R_VERSUS_RANKING_USER(info.playType(), Versus::eRankType::RankPoint,
                                                   ToInt(Versus::eRankKind::UserClass));
  Net::GProtocol::OnSend_R_VERSUS_PLAYER_RECORD();
}

void VersusMainScene::OnClickMatchJoin(VersusInfo& info) { OnMatchJoin(info, false); }

void VersusMainScene::OnClickPrevResult(VersusInfo& info) {
  info.isPrevResultValid = false;
  Refresh();
  VersusWeeklyRewardBoxUI::Open(info);
}
