#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The sub-scenes of team management and the way back through them.
class TeamManageSceneManager : public SubScenes<TeamManageSubScene> {
 public:
  using Type = TeamManageSubScene::Type;

  void Initialize(TeamManageScene& scene);
  /// The lobby comes first where there is no such sub-scene.
  void MoveTo(Type type, bool forced);
};
