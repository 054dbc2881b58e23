#include "crafting/monster/scene/MonsterScene.h"

#include "app/sound/AppSound.h"
#include "crafting/monster/scene/MonsterSceneUI.h"

SCENE("MonsterScene", MonsterScene)

using Type = MonsterSubScene::Type;

void MonsterScene::OnStart() {
  Open(UI::MonsterScene, "Monster/MonsterSceneUI");
  sceneMgr.Initialize(*this);
  StateChange(Type(AppScene::Inst().subSceneType));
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
