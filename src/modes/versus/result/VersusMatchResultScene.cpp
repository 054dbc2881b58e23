#include "modes/versus/result/VersusMatchResultScene.h"

#include "app/sound/AppSound.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/result/VersusMatchResultSceneUI.h"
#include "modes/versus/scene/VersusScene.h"
#include "modes/versus/scene/VersusSceneUI.h"

using Versus::eStatus;

constexpr auto kResultSlot = VersusSceneUI::UIType::MatchResult;

void VersusMatchResultScene::Enter() {
  VersusSubScene::Enter();
  matchResultUI = scene.sceneUI->ActiveUI<VersusMatchResultSceneUI>(kResultSlot, "Versus/VersusMatchResultSceneUI");
  matchResultUI->onPickItem = [] { VersusManager::Inst().OnStatus(eStatus::MatchResultEx); };
  matchResultUI->onLeave = {this, &VersusMatchResultScene::Leave};
  matchResultUI->Begin(VersusManager::Inst().status == eStatus::MatchResultEx);
  ResultPagesUI::LockBars(true);
  AppSound::StopBGMSound();
  AppSound::PlayRandomBGM();
}

void VersusMatchResultScene::Exit() {
  matchResultUI = {};
  if (scene.sceneUI) scene.sceneUI->InactiveUI(kResultSlot);
  ResultPagesUI::LockBars(false);
  VersusSubScene::Exit();
}

bool VersusMatchResultScene::OnBack() {
  matchResultUI->OnPrevPage();
  return true;
}

void VersusMatchResultScene::Leave() {
  VersusManager& versus = VersusManager::Inst();
  if (versus.curModeType != Versus::eModeType::Friendly) return scene.ReturnToLobby();
  versus.OnStatus(eStatus::FriendlyWait);
  scene.sceneMgr.ChangeState(Type::FriendShipMain);
}
