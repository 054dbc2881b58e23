/*
 * Shows the break screen without the main top and bottom bars, and asks whether to leave the game
 * when the user goes back.
 */
#include "match/core/BreakScene.h"

#include "app/frame/AppMaster.h"
#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "ui/main/MainBottomUI.h"
#include "ui/main/MainTopUI.h"
#include "ui/main/MainUI.h"

SCENE("BreakScene", BreakScene)
TEMPLATE("Break/BreakSceneUI", BreakSceneUI)

bool BreakScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  AppMaster::ShowGameExit();
  return true;
}

void BreakScene::OnStart() {
  AppScene::Push(this);
  sceneUI = MainUI::ActiveUI<BreakSceneUI>(UI::BreakScene, "Break/BreakSceneUI");
  MainTopUI::Active(false);
  MainBottomUI::InActive();
}

void BreakScene::OnDestroy() {
  // Clearing the pointer first makes a second call harmless, and nothing is cleaned up if no
  // screen was opened.
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}
