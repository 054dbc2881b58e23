/*
 * Redraws the tab on each entry, so it shows the current settings and language.
 */
#include "menu/options/OptionEnvironment.h"

#include "menu/options/OptionEnvironmentUI.h"
#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"

void OptionEnvironment::Enter() {
  OptionSubScene::Enter();
  sceneUI()->ActiveUI(sceneType).As<OptionEnvironmentUI>()->Refresh();
}
