#pragma once

#include "net/IProtocol.h"

class ChallengeScene;

/// Turns the game server's answers into what the challenge scene shows.
class ChallengeSceneProtocol : public SceneProtocol<ChallengeScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

 private:
  void OnRecv_A_CHALLENGE_LIST(PacketRead& in);
  void OnRecv_A_CHALLENGE_MATCHSTART(PacketRead& in);
};
