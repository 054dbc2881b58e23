#pragma once

#include "net/IProtocol.h"

class MissionScene;

/// The requests of the mission scene, and what the user sees of their answers.
// Partial: only those of the trophy room.
class MissionSceneProtocol : public SceneProtocol<MissionScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_TROPHY_INFO();
  void OnSend_R_TROPHY_RANKING_LIST(int trophyUID);

 private:
  void OnRecv_A_MISSION_LOBBY_INFO(PacketRead& in);
  void OnRecv_A_TROPHY_INFO(PacketRead& in);
  void OnRecv_A_TROPHY_RANKING_LIST(PacketRead& in);
};
