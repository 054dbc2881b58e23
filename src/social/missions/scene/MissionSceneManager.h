#pragma once

#include "social/missions/scene/MissionSubScene.h"

/// The places of the mission scene and the way back through them.
class MissionSceneManager : public TSceneManager<MissionSubScene::Type> {
 public:
  void Initialize(MissionScene& scene);
  Ptr<MissionSubScene> currentSubScene() const { return currentObject().As<MissionSubScene>(); }
  bool OnBack();
};
