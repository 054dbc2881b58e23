#pragma once

#include "net/IProtocol.h"

class TurnVersusScene;

/// Asks the game server for the turn versus scene, and turns its answers into what the scene shows.
class TurnVersusSceneProtocol : public SceneProtocol<TurnVersusScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_TURNVERSUS_USER_INFO();
  /// With the user's roster; 0 asks for a new match.
  void OnSend_R_TURNVERSUS_MATCH_PLAY(uint32_t matchID);
  void OnSend_R_TURNVERSUS_MATCH_PUSH(uint32_t matchID, uint8_t inningState);

 private:
  void OnRecv_A_TURNVERSUS_MATCH_PLAY(PacketRead& in);
  void OnRecv_A_TURNVERSUS_MATCH_PUSH(PacketRead& in);

  /// The answer to a push does not name it.
  uint32_t pushedMatch = 0;
};
