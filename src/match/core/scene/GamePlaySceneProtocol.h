#pragma once

#include "match/core/MatchTypes.h"
#include "net/IProtocol.h"

class GamePlayScene;

/// Receives the messages of both servers while a match is on screen.
class GamePlaySceneProtocol : public SceneProtocol<GamePlayScene> {
 public:
  /// Makes the keeper of the match that has just been built report to its mode's server.
  static void BindKeeper(Match::GameMode mode);

  void Initialize(GamePlayScene& owner);
  void Destroy() override;
  void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
};
