#include "crafting/scene/LegendScene.h"

#include "app/sound/AppSound.h"
#include "crafting/scene/LegendSceneUI.h"
#include "ui/screens/MainUI.h"

SCENE("LegendScene", LegendScene)

using Type = LegendSubScene::Type;

void LegendScene::OnStart() {
  AppScene::Push(this);
  sceneMgr.Initialize(*this);
  sceneUI = MainUI::ActiveUI<LegendSceneUI>(UI::LegendScene, "Legend/LegendSceneUI");
  sceneProtocol.Initialize(*this);
  StateChange(Type(AppScene::Inst().subSceneType));
}

void LegendScene::OnDestroy() {
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

bool LegendScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  return sceneMgr.OnBack();
}

bool LegendScene::OnMove(int subScene) {
  sceneMgr.Change(Type(subScene));
  return true;
}
