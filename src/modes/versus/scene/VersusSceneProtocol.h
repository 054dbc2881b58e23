#pragma once

#include "league/MatchTypes.h"
#include "league/PlayType.h"
#include "league/VersusTypes.h"
#include "net/IProtocol.h"
#include "ui/boxes/MessageTypes.h"

class VersusScene;

/// Talks to the server on which two users play their match, but only before the first pitch and after the last out.
class VersusSceneProtocol : public SceneProtocol<VersusScene> {
 public:
  void Initialize(VersusScene& owner);
  void OnRecvMessageAX(PROTOCOL_TYPE_AX id, PacketRead& in);

  /// Joins the match that the game server has named, or goes to the main menu if `id` is not `Ok`. For a match that has
  /// already begun, `id` is the user's answer to whether they want to go on with it; for a new one it is `Ok`.
  void OnEnterVersus(MsgID id);
  /// Asks for a ranking. The answer opens the ranking box on the page `pageNumber`, which is an `eRankKind`.
  void OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, Versus::eRankType rankType, int pageNumber);

  Versus::eRankKind eKind = Versus::eRankKind::Max;

 private:
  void OnSend_R_USER_JOIN(const NetworkResult& result);
  void OnRecv_A_USER_JOIN(PacketRead& in);
  void OnRecv_E_MATCH_GAME_RESULT(PacketRead& in);
};
