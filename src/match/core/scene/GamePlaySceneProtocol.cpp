#include "match/core/scene/GamePlaySceneProtocol.h"

#include "match/core/Instance.h"
#include "match/core/scene/GamePlayScene.h"
#include "match/live/MatchProtocol.h"
#include "match/presentation/FPSDisplay.h"
#include "net/NetworkManager.h"
#include "net/Request.h"
#include "shell/global/GlobalProtocol.h"

bool GamePlaySceneProtocol::Initialize(IScene& scene) {
  if (!dynamic_cast<GamePlayScene*>(&scene)) {
    Log::Error("[PROTOCOL] gameplay scene object failed!");
    return false;
  }
  Listen();
  NetworkManager::Inst().CallBackRecvAx({this, &GamePlaySceneProtocol::OnRecvMessageAx});
  return true;
}

void GamePlaySceneProtocol::Destroy() {
  IProtocol::Destroy();
  NetworkManager::Inst().CallBackRecvAx(&GlobalProtocol::OnRecvMessageAx);
  Packet::UnlockAllAX();
}

void GamePlaySceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) { GlobalProtocol::OnRecvMessage(id, in); }

void GamePlaySceneProtocol::OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in) {
  if (id == PROTOCOL_TYPE_AX::E_MATCH_LATENCY) {
    uint32_t echo = in.Read<uint32_t>();
    FPSDisplay::latencyGap = in.Read<uint32_t>();
    Net::Notify(PROTOCOL_TYPE_AX::N_MATCH_LATENCY, echo);
    return;
  }
  Ptr<Match::MatchProtocol> match = Match::Instance::matchProtocol;
  if (!match || !match->OnRecvMessageAx(ToInt(id), in)) GlobalProtocol::OnRecvMessageAx(id, in);
}
