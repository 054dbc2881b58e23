/*
 * Leaving a tab hides its screen, provided the UI still exists.
 */
#include "menu/options/OptionSubScene.h"

#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"

void OptionSubScene::Exit() {
  if (sceneUI()) sceneUI()->InActiveUI(sceneType);
}
