#include "menu/options/OptionSubScene.h"

#include "app/frame/AppScene.h"
#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"

Ref<OptionSceneUI> OptionSubScene::sceneUI() const { return scene.sceneUI; }

void OptionSubScene::Enter() { AppScene::Change(ToInt(sceneType)); }

void OptionSubScene::Exit() {
  if (sceneUI()) sceneUI()->InActiveUI(sceneType);
}
