#include "social/missions/scene/MissionScene.h"

#include "app/frame/AppScene.h"
#include "social/missions/daily/DailyMission.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "ui/screens/MainUI.h"

SCENE("MissionScene", MissionScene)

using Type = MissionSubScene::Type;

void MissionScene::OnStart() {
  AppScene::Push(this);
  sceneMgr.Initialize(*this);
  sceneUI = MainUI::ActiveUI<MissionSceneUI>(UI::MissionScene, "Mission/MissionSceneUI");
  sceneProtocol.Initialize(*this);
  StateChange(Type(AppScene::Inst().subSceneType));
}

void MissionScene::OnDestroy() {
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

bool MissionScene::OnBack() {
  if (sceneMgr.OnBack()) return true;
  if (AppScene::Inst().stackCount() > 1 || sceneMgr.currentScene() == Type::Lobby) return false;
  StateChange(Type::Lobby);
  return true;
}

bool MissionScene::OnMove(int subScene) {
  sceneMgr.Change(Type(subScene));
  return true;
}

void MissionScene::ADRefresh() {
  if (auto missions = Shown<DailyMission>()) missions->RecvInfo();
}
