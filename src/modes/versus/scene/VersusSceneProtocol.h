#pragma once

#include "match/core/MatchTypes.h"
#include "match/core/PlayType.h"
#include "modes/versus/VersusTypes.h"
#include "net/IProtocol.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class VersusScene;

/// Turns what the game server and the live-match server say into what the versus scene shows, and takes the user from
/// the one to the other. A request that leaves nothing here to remember is sent through `Net::GProtocol`.
class VersusSceneProtocol : public SceneProtocol<VersusScene> {
 public:
  void Initialize(VersusScene& owner);
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;
  void OnRecvMessageAX(PROTOCOL_TYPE_AX id, PacketRead& in);

  /// The answer opens the ranking box on that page, an `eRankKind`.
  void OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, Versus::eRankType rankType, int pageNumber);

 private:
  void OnRecv_A_VERSUS_INFO(PacketRead& in);
  void OnRecv_E_VERSUS_WEEKLY_REWARD(PacketRead& in);
  void OnRecv_A_VERSUS_PLAYER_RECORD(PacketRead& in);
  void OnRecv_A_VERSUS_RANKING_USER(PacketRead& in);
  void OnRecv_A_VERSUS_TICKET(PacketRead& in);
  void OnRecv_E_VERSUS_WEEKLY_RECORD_MISSION_RENEW(PacketRead& in);
  void OnRoomChanged(Net::Result result);
  void OnRoomLeft(bool isByUser);

  void OnRecv_E_VERSUS_MATCHING(PacketRead& in);
  void OnEnterVersus(MsgID id);
  void OnSend_R_USER_JOIN(const NetworkResult& result);
  void OnRecv_A_USER_JOIN(PacketRead& in);
  void OnRecv_E_MATCH_GAME_RESULT(PacketRead& in);

  Versus::eRankKind eKind = Versus::eRankKind::Max;
};
