#pragma once

#include "league/MatchTypes.h"
#include "net/IProtocol.h"

class GamePlayScene;

/// Receives the messages of the game server and the live-match server while a match is on screen.
class GamePlaySceneProtocol : public SceneProtocol<GamePlayScene> {
 public:
  /// Sets the messages by which `GameKeeper` reports a match of this mode to the game server.
  static void BindKeeper(Match::GameMode mode);

  void Initialize(GamePlayScene& owner);
  void Destroy() override;
  void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
};
