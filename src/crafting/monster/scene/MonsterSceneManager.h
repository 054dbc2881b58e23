#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"

/// The places of the monster scene and the way back through them.
class MonsterSceneManager : public TSceneManager<MonsterSubScene::Type> {
 public:
  void Initialize(MonsterScene& scene);
  Ptr<MonsterSubScene> currentSubScene() const { return currentObject().As<MonsterSubScene>(); }
  bool OnBack();
};
