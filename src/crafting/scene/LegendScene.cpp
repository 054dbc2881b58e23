/*
 * Connects the scene with its sub-scenes: start, back and move requests all go to `sceneMgr`.
 * `OnStart` has to initialize it before the first change of state.
 */
#include "crafting/scene/LegendScene.h"

#include "app/sound/AppSound.h"
#include "crafting/scene/LegendSceneUI.h"

SCENE("LegendScene", LegendScene)

using Type = LegendSubScene::Type;

void LegendScene::OnStart() {
  Open(UI::LegendScene, "Legend/LegendSceneUI");
  sceneMgr.Initialize(*this);
  StateChange(Type(AppScene::Inst().subSceneType));
}

bool LegendScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  return sceneMgr.OnBack();
}

bool LegendScene::OnMove(int subScene) {
  sceneMgr.Change(Type(subScene));
  return true;
}
