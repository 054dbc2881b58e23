#pragma once

#include "net/IProtocol.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class HomerunScene;

/// Turns what the game server says into what the homerun scene shows, and starts the game that it has allowed.
class HomerunSceneProtocol : public SceneProtocol<HomerunScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

 private:
  void OnStartAnswered(Net::Result result);
  void OnEndAnswered(Net::Result result);
  void OnGoToHomerunMainScene(MsgID id);
};
