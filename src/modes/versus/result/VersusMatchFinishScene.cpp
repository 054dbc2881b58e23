#include "modes/versus/result/VersusMatchFinishScene.h"

#include "match/live/JoinMessages.h"
#include "net/Packet.h"
#include "ui/screens/WaitingUI.h"

void VersusMatchFinishScene::Enter() {
  VersusSubScene::Enter();
  Net::GProtocol::OnSend_N_MATCH_STATUS(Match::MatchStatus::Exit);
  WaitingUI::Active(true);
  // So that a result that never comes is noticed like a missing answer.
  Packet::Lock(PROTOCOL_TYPE_AX::E_MATCH_GAME_RESULT);
}

void VersusMatchFinishScene::Exit() {
  Packet::Unlock(PROTOCOL_TYPE_AX::E_MATCH_GAME_RESULT);
  WaitingUI::Active(false);
  VersusSubScene::Exit();
}
