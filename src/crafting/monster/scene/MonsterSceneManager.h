#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"

/// The sub-scenes of the monster scene, and the way back through them.
class MonsterSceneManager : public SubScenes<MonsterSubScene> {
 public:
  void Initialize(MonsterScene& scene);
};
