#include "modes/versus/result/VersusMatchFinishScene.h"

#include "modes/versus/messages/JoinMessages.h"
#include "net/Request.h"

void VersusMatchFinishScene::Enter() {
  VersusSubScene::Enter();
  Net::GProtocol::OnSend_N_MATCH_STATUS(Match::MatchStatus::Exit);
  Net::AwaitPromised(PROTOCOL_TYPE_AX::E_MATCH_GAME_RESULT);
}

void VersusMatchFinishScene::Exit() {
  Net::Answered(PROTOCOL_TYPE_AX::E_MATCH_GAME_RESULT);
  VersusSubScene::Exit();
}
