#pragma once

#include "modes/versus/scene/VersusSubScene.h"

/// The sub-scenes of the versus scene, of which one is current.
class VersusSceneManager : public TStateManager<VersusSubScene::Type> {
 public:
  void Initialize(VersusScene& scene);
};
