#pragma once

#include "match/core/MatchTypes.h"
#include "net/IProtocol.h"

class GamePlayScene;

/// Receives the messages of the game server and the live-match server while a match is on screen.
class GamePlaySceneProtocol : public SceneProtocol<GamePlayScene> {
 public:
  /// Connects the match that has just been built with the messages by which its mode reports to the server.
  static void BindKeeper(Match::GameMode mode);

  void Initialize(GamePlayScene& owner);
  void Destroy() override;
  void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
};
