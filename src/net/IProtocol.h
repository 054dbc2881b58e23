#pragma once

#include "net/SceneAnswer.h"

/// Receives the game server's messages while its scene is active; what it does not take goes to `GlobalProtocol`.
class IProtocol : public Tracked {
 public:
  /// Gets the game server's messages while no scene listens to them.
  static inline NetworkCallBack::OnRecvMessage betweenScenes;
  /// The protocol of the scene that listens.
  static inline Ref<IProtocol> listening;

  /// Hands the game server's messages back to `betweenScenes`.
  virtual void Destroy();
  virtual void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) = 0;
  /// Passes a message of any server to the function that a feature of the scene has registered for it; false if there
  /// is none.
  virtual bool Take(MessageId, PacketRead&) { return false; }

 protected:
  /// Makes this the receiver of the game server's messages.
  void Listen();
};

/// The protocol of one kind of scene: its features take their own messages, see `SCENE_ANSWER`.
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
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override {
    if (!Take(id, in)) betweenScenes(id, in);
  }
  bool Take(MessageId id, PacketRead& in) override { return scene && Net::SceneAnswer<Scene>::Take(scene, id, in); }

 protected:
  Ref<Scene> scene;
};
