/*
 * Runs the first page of the mission scene. Entering it shows the screen and asks the server for
 * the user's progress. The answer comes later, through the handler at the end, which passes the
 * three numbers on if the lobby is on view. A click on a button comes back through `StateChange`,
 * which has the scene switch to another sub-scene.
 */
#include "social/missions/lobby/MissionLobby.h"

#include "social/missions/lobby/LobbyMessages.h"
#include "social/missions/lobby/MissionLobbyUI.h"
#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

static constexpr std::string_view kLobbyKey = "MissionLobby";

void MissionLobby::Enter() {
  constexpr StringId kMissions{951000};
  MissionSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMissions);
  ui = sceneUI()->ActiveUI(sceneType).As<MissionLobbyUI>();
  ui->SceneChangeAction = {this, &MissionLobby::StateChange};
  Net::GProtocol::OnSend_A_MISSION_LOBBY_INFO();
  // Asks again on this refresh until `Exit` removes the entry by the same key.
  RefreshUI::Register(kLobbyKey, RefreshType::Attendance, [] { Net::GProtocol::OnSend_A_MISSION_LOBBY_INFO(); });
}

void MissionLobby::Exit() {
  RefreshUI::Remove(kLobbyKey);
  // Empties `ui` as it hides the screen, so `Refresh` may only run between `Enter` and `Exit`.
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

void MissionLobby::Refresh(int daily, int achievement, int collection) {
  ui->ApplyLobby(daily, achievement, collection);
}

void MissionLobby::StateChange(Type type) { scene.StateChange(type); }

SCENE_ANSWER(MissionScene, A_MISSION_LOBBY_INFO) {
  Net::GProtocol::MissionLobbyInfo info;
  Net::GProtocol::OnRecv_A_MISSION_LOBBY_INFO(in, info);
  if (auto lobby = scene->Shown<MissionLobby>()) lobby->Refresh(info.daily, info.achievement, info.collection);
}
