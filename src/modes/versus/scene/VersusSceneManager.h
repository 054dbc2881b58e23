#pragma once

#include "modes/versus/scene/VersusSubScene.h"

/// The sub-scenes of the versus scene, of which one is current.
class VersusSceneManager : public TStateManager<VersusSubScene::Type> {
 public:
  void Initialize(VersusScene& scene);

  /// Null when the current one is of another class, or there is none.
  template <class T = VersusSubScene>
  T* currentScene() const {
    return dynamic_cast<T*>(currentObject().get());
  }
  bool OnBack() const { return currentScene() && currentScene()->OnBack(); }
};
