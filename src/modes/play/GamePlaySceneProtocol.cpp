#include "modes/play/GamePlaySceneProtocol.h"

#include "match/core/GameKeeper.h"
#include "match/core/Instance.h"
#include "match/live/MatchProtocol.h"
#include "match/presentation/FPSDisplay.h"
#include "modes/challenge/messages/ChallengeMatchProtocol.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/play/GamePlayScene.h"
#include "modes/season/messages/SeasonMatchProtocol.h"
#include "modes/turnversus/messages/TurnVersusMatchProtocol.h"
#include "net/GlobalProtocol.h"
#include "net/NetworkManager.h"
#include "net/Request.h"

void GamePlaySceneProtocol::Initialize(GamePlayScene& owner) {
  SceneProtocol::Initialize(owner);
  NetworkManager::Inst().CallBackRecvAx({this, &GamePlaySceneProtocol::OnRecvMessageAx});
}

void GamePlaySceneProtocol::Destroy() {
  SceneProtocol::Destroy();
  NetworkManager::Inst().CallBackRecvAx(&GlobalProtocol::OnRecvMessageAx);
  Packet::UnlockAllAX();
  // Stops waiting for these answers, because the match that they belong to is gone. The answer to
  // `R_TURNVERSUS_MATCH_INNING_END` is still awaited, because it pays the user.
  Net::Answered(PROTOCOL_TYPE::R_SEASON_INGAME_INNING_CHANGE);
  Net::Answered(PROTOCOL_TYPE::R_SEASON_INGAME_PLAYER_CHANGE);
  Net::Answered(PROTOCOL_TYPE::R_SEASON_HRDERBY_MATCHSTART);
  Net::Answered(PROTOCOL_TYPE::R_SEASON_HRDERBY_MATCHEND);
  Net::Answered(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_PLAYER_CHANGE);
  Net::Answered(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_SAVE);
  Net::Answered(PROTOCOL_TYPE::R_CHALLENGE_MATCH_INNINGEND);
  Net::Answered(PROTOCOL_TYPE::R_CHALLENGE_MATCH_PLAYERCHANGE);
}

void GamePlaySceneProtocol::BindKeeper(Match::GameMode mode) {
  if (mode == Match::GameMode::HomerunMode)
    Match::GameKeeper::hooks().onSendHrModeData.send = [](auto... ball) {
      return Net::GProtocol::OnSend_N_HOMERUNMODE_DATA(ball...).isOK();
    };
  if (mode == Match::GameMode::Season) SeasonMatchProtocol::BindKeeper();
  if (mode == Match::GameMode::TurnVersus) TurnVersusMatchProtocol::BindKeeper();
  if (mode == Match::GameMode::Challenge) ChallengeMatchProtocol::BindKeeper();
}

void GamePlaySceneProtocol::OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in) {
  if (id == PROTOCOL_TYPE_AX::E_MATCH_LATENCY) {
    uint32_t echo = in.Read<uint32_t>();
    FPSDisplay::latencyGap = in.Read<uint32_t>();
    Net::Notify(PROTOCOL_TYPE_AX::N_MATCH_LATENCY, echo);
    return;
  }
  Ptr<Match::MatchProtocol> match = Match::Instance::matchProtocol;
  if (!match || !match->OnRecvMessageAx(id, in)) GlobalProtocol::OnRecvMessageAx(id, in);
}
