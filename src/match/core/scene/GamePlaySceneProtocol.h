#pragma once

#include "net/IProtocol.h"

/// Receives the messages of both servers while a match is on screen.
// Partial: the modes' in-game reports and their answers come with the modes, which bind the keeper's hooks here.
class GamePlaySceneProtocol : public IProtocol {
 public:
  bool Initialize(IScene& scene) override;
  void Destroy() override;
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;
  void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in);
};
