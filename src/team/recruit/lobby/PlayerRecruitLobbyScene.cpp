#include "team/recruit/lobby/PlayerRecruitLobbyScene.h"

#include "economy/events/EventMessages.h"
#include "net/SceneAnswer.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "team/recruit/scouting/ScoutMessages.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

namespace GProtocol = Net::GProtocol;

void PlayerRecruitLobbyScene::Enter() {
  constexpr StringId kRecruiting{933093};
  PlayerRecruitSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kRecruiting);
  mainSceneUI = scene.sceneUI->Open<PlayerRecruitLobbySceneUI>(sceneType, "PlayerRecruit/PlayerRecruitLobbySceneUI");
  if (!mainSceneUI) return;
  mainSceneUI->onClickScene = {this, [this](Type place) { scene.OnChange(place); }};
  GProtocol::OnSend_R_SERVER_EVENT_INFO();
  GProtocol::OnSend_R_RECRUIT_LOBBY_INFO();
}

void PlayerRecruitLobbyScene::Exit() {
  mainSceneUI = nullptr;
  if (scene.sceneUI) scene.sceneUI->Close(sceneType);
}

void PlayerRecruitLobbyScene::ApplyLobby() {
  if (mainSceneUI) mainSceneUI->Apply();
}

SCENE_ANSWER(PlayerRecruitScene, A_RECRUIT_LOBBY_INFO) {
  GProtocol::OnRecv_A_RECRUIT_LOBBY_INFO(in);
  if (auto lobby = scene->Shown<PlayerRecruitLobbyScene>()) lobby->ApplyLobby();
}
