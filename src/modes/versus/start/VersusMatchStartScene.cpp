#include "modes/versus/start/VersusMatchStartScene.h"

#include "modes/versus/VersusManager.h"
#include "modes/versus/messages/JoinMessages.h"
#include "modes/versus/scene/VersusScene.h"
#include "modes/versus/start/VersusMatchStartSceneUI.h"
#include "net/NetworkManager.h"
#include "ui/boxes/MessageUI.h"

constexpr auto kStartSlot = VersusSceneUI::UIType::MatchStart;
/// How many seconds to wait for the match to start; the server itself waits 25 seconds for a slow opponent.
constexpr float kLongestWait = 30;

void VersusMatchStartScene::Enter() {
  VersusSubScene::Enter();
  countdown.Begin();
  waited = 0;
  matchSceneUI = scene.sceneUI->ActiveUI<VersusMatchStartSceneUI>(kStartSlot, "Versus/VersusMatchStartSceneUI");
  if (const VersusInfo* info = VersusManager::Inst().vsCurrent()) matchSceneUI->Apply(*info, countdown.secondsLeft());
}

void VersusMatchStartScene::Execute() {
  if (!VersusManager::Inst().isBeforeMatch()) return;
  if (countdown.Tick()) Net::GProtocol::OnSend_N_MATCH_BUFFITEM();
  if (matchSceneUI) matchSceneUI->RefreshTime(countdown.secondsLeft());
  if (countdown.secondsLeft() <= 0 && (waited += Time::realDelta) > kLongestWait) GiveUp();
}

void VersusMatchStartScene::GiveUp() {
  constexpr StringId kCouldNotJoin{912053};
  NetworkManager::Inst().Disconnect(SERVER_TYPE::ASERVER);
  MessageUI::Active(kCouldNotJoin);
  scene.ReturnToLobby();
}

void VersusMatchStartScene::Exit() {
  countdown.End();
  matchSceneUI = {};
  if (scene.sceneUI) scene.sceneUI->InactiveUI(kStartSlot);
  VersusSubScene::Exit();
}

bool VersusMatchStartScene::OnBack() {
  StartCountdown::RefuseToLeave();
  return true;
}

void VersusMatchStartScene::OnReconnected() {
  if (NetworkManager::Inst().IsConnected(SERVER_TYPE::ASERVER)) return;
  // The match was lost, too, and would never begin here. The lobby asks the server whether it still goes on.
  scene.ReturnToLobby();
}
