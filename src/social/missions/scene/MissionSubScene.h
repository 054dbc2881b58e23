#pragma once

#include "app/frame/SubScene.h"
#include "social/missions/scene/MissionSubSceneType.h"

class MissionScene;

/// A sub-scene of the mission scene, such as the achievements or the trophy room.
class MissionSubScene : public SubScene<MissionScene, MissionSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
};
