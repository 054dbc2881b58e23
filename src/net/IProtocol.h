#pragma once

#include "net/NetworkTypes.h"

/// Receives the game server's messages while its scene is active; what it does not take goes to `GlobalProtocol`.
class IProtocol : public Tracked {
 public:
  /// The receiver while no scene listens.
  static inline NetworkCallBack::OnRecvMessage betweenScenes;

  /// Hands the game server's messages back to `betweenScenes`.
  virtual void Destroy();
  virtual void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) = 0;

 protected:
  /// Makes this the receiver of the game server's messages.
  void Listen();
};

/// The protocol of one kind of scene.
template <class Scene>
class SceneProtocol : public IProtocol {
 public:
  void Initialize(Scene& owner) {
    scene = &owner;
    Listen();
  }
  void Destroy() override {
    scene = {};
    IProtocol::Destroy();
  }

 protected:
  Ref<Scene> scene;
};
