/*
 * Shows a bare background with the top and bottom bars hidden, and answers the back action with
 * the exit view.
 */
#include "shell/login/BreakScene.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "platform/publisher/VaspManager.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/MainUI.h"

SCENE("BreakScene", BreakScene)
TEMPLATE("Break/BreakSceneUI", BreakSceneUI)

bool BreakScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  VaspManager::ShowExitView();
  return true;
}

void BreakScene::OnStart() {
  AppScene::Push(this);
  sceneUI = MainUI::ActiveUI<BreakSceneUI>(UI::BreakScene, "Break/BreakSceneUI");
  MainTopUI::Active(false);
  MainBottomUI::InActive();
}

void BreakScene::OnDestroy() {
  // The exchange makes the cleanup run once at most, and only if `OnStart` has set the UI.
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}
