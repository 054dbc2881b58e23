/*
 * Each time the tab is entered, the credits are rebuilt from their first line.
 */
#include "menu/options/OptionStaffRoll.h"

#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"
#include "menu/options/OptionStaffRollUI.h"

void OptionStaffRoll::Enter() {
  OptionSubScene::Enter();
  sceneUI()->ActiveUI(sceneType).As<OptionStaffRollUI>()->Refresh();
}
