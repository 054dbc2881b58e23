#pragma once

#include "app/frame/SubScene.h"
#include "social/missions/scene/MissionSubSceneType.h"

class MissionScene;

/// One of the places inside the mission scene.
class MissionSubScene : public SubScene<MissionScene, MissionSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
