/*
 * Runs the result pages of a friendly match as a sub-scene. Enter opens the pages, connects their
 * events to the status in VersusManager and locks the bars; Exit releases the UI and unlocks them.
 */
#include "modes/versus/friendly/FriendShipMatchResultScene.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/friendly/FriendShipMatchResultSceneUI.h"
#include "modes/versus/scene/VersusScene.h"
#include "modes/versus/scene/VersusSceneUI.h"
#include "ui/bars/MainBottomUI.h"

using Versus::eStatus;

constexpr auto kResultSlot = VersusSceneUI::UIType::FriendShipResult;

void FriendShipMatchResultScene::Enter() {
  VersusSubScene::Enter();
  matchResultUI =
      scene.sceneUI->ActiveUI<FriendShipMatchResultSceneUI>(kResultSlot, "Versus/FriendShipMatchResultSceneUI");
  // Sets the status that Begin is given below, so entering again while it holds tells the pages
  // that this step was reached.
  matchResultUI->onPickItem = [] { VersusManager::Inst().OnStatus(eStatus::FriendlyResultEx); };
  matchResultUI->onLeave = [] {
    // The status is cleared before the menu loads, so the finished match does not linger in the
    // manager.
    VersusManager::Inst().OnStatus(eStatus::None);
    AppScene::ForceLoad(SceneType::MainMenuScene);
  };
  matchResultUI->Begin(VersusManager::Inst().status == eStatus::FriendlyResultEx);
  MainBottomUI::Active();
  // Has to be undone in Exit, or the bars would stay locked in the next scene.
  ResultPagesUI::LockBars(true);
  AppSound::StopBGMSound();
  AppSound::PlayRandomBGM();
}

void FriendShipMatchResultScene::Exit() {
  matchResultUI = {};
  if (scene.sceneUI) scene.sceneUI->InactiveUI(kResultSlot);
  ResultPagesUI::LockBars(false);
  VersusSubScene::Exit();
}

bool FriendShipMatchResultScene::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  // Back is handed to the pages, which step back by one, instead of leaving the scene here.
  matchResultUI->OnPrevPage();
  return true;
}
