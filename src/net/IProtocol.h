#pragma once

#include "net/NetworkTypes.h"

class IScene;

/// Receives the game server's messages while its scene is active; what it does not take goes to `GlobalProtocol`.
class IProtocol : public Tracked {
 public:
  /// The receiver while no scene listens.
  static inline NetworkCallBack::OnRecvMessage betweenScenes;

  /// False, with a log line, when the scene is not the protocol's own; otherwise it calls `Listen`.
  virtual bool Initialize(IScene& scene) = 0;
  /// Hands the game server's messages back to `betweenScenes`.
  virtual void Destroy();
  virtual void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) = 0;

 protected:
  /// Makes this the receiver of the game server's messages.
  void Listen();
};
