#include "crafting/monster/scene/MonsterScene.h"

#include "app/sound/AppSound.h"
#include "crafting/monster/scene/MonsterSceneUI.h"
#include "ui/screens/MainUI.h"

SCENE("MonsterScene", MonsterScene)

using Type = MonsterSubScene::Type;

void MonsterScene::OnStart() {
  AppScene::Push(this);
  sceneMgr.Initialize(*this);
  sceneUI = MainUI::ActiveUI<MonsterSceneUI>(UI::MonsterScene, "Monster/MonsterSceneUI");
  sceneProtocol.Initialize(*this);
  StateChange(Type(AppScene::Inst().subSceneType));
}

void MonsterScene::OnDestroy() {
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

bool MonsterScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  return sceneMgr.OnBack();
}

bool MonsterScene::OnMove(int subScene) {
  sceneMgr.Change(Type(subScene));
  return true;
}

void MonsterScene::Refresh() {
  if (auto place = sceneMgr.currentSubScene()) place->Apply();
}
