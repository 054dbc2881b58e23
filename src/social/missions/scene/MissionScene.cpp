/*
 * Starts the mission scene on the sub-scene that `AppScene` names, and decides where a step back
 * leads.
 */
#include "social/missions/scene/MissionScene.h"

#include "social/missions/daily/DailyMission.h"
#include "social/missions/scene/MissionSceneUI.h"

SCENE("MissionScene", MissionScene)

void MissionScene::OnStart() {
  Open(UI::MissionScene, "Mission/MissionSceneUI");
  // The screen must be open and the sub-scenes added before one is entered, as the lobby asks for
  // its UI in `Enter`.
  sceneMgr.Initialize(*this);
  StateChange(MissionSubScene::Type(AppScene::Inst().subSceneType));
}

bool MissionScene::OnBack() {
  if (sceneMgr.OnBack()) return true;
  // The lobby is the fallback only if no other scene is on the stack.
  if (AppScene::Inst().stackCount() > 1 || sceneMgr.currentScene() == MissionSubScene::Type::Lobby) return false;
  StateChange(MissionSubScene::Type::Lobby);
  return true;
}

bool MissionScene::OnMove(int subScene) {
  sceneMgr.Change(MissionSubScene::Type(subScene));
  return true;
}

void MissionScene::ADRefresh() {
  if (auto missions = Shown<DailyMission>()) missions->RecvInfo();
}
