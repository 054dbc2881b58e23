#include "social/missions/scene/MissionScene.h"

#include "app/frame/AppScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "social/trophies/TrophyRoom.h"
#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/MainUI.h"

SCENE("MissionScene", MissionScene)

using Type = MissionSubScene::Type;

void MissionScene::OnStart() {
  AppScene::Push(this);
  sceneMgr.Add(Type::TrophyRoom, MakePtr<TrophyRoom>(*this, false, true));
  sceneUI = MainUI::ActiveUI<MissionSceneUI>(UI::MissionScene, "Mission/MissionSceneUI");
  sceneProtocol.Initialize(*this);
  OnMove(AppScene::Inst().subSceneType);
}

void MissionScene::OnDestroy() {
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

bool MissionScene::OnMove(int subScene) {
  if (Type(subScene) != Type::Lobby && Type(subScene) != Type::TrophyRoom) ShowNotOpenYet();
  sceneMgr.Change(Type::TrophyRoom);
  return true;
}
