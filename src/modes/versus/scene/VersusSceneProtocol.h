#pragma once

#include "match/core/MatchTypes.h"
#include "match/core/PlayType.h"
#include "modes/versus/VersusTypes.h"
#include "net/IProtocol.h"
#include "ui/boxes/MessageTypes.h"

class VersusScene;

/// The versus scene's talk with the live-match server: from the pairing to the first pitch, and from the last out to
/// the result.
class VersusSceneProtocol : public SceneProtocol<VersusScene> {
 public:
  void Initialize(VersusScene& owner);
  void OnRecvMessageAX(PROTOCOL_TYPE_AX id, PacketRead& in);

  /// Goes to the match that the game server has named, or for any other answer to the main menu.
  void OnEnterVersus(MsgID id);
  /// The answer opens the ranking box on that page, an `eRankKind`.
  void OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, Versus::eRankType rankType, int pageNumber);

  Versus::eRankKind eKind = Versus::eRankKind::Max;

 private:
  void OnSend_R_USER_JOIN(const NetworkResult& result);
  void OnRecv_A_USER_JOIN(PacketRead& in);
  void OnRecv_E_MATCH_GAME_RESULT(PacketRead& in);
};
