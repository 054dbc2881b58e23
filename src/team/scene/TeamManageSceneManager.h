#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The sub-scenes of team management and the way back through them.
class TeamManageSceneManager : public SubScenes<TeamManageSubScene> {
 public:
  using Type = TeamManageSubScene::Type;

  void Initialize(TeamManageScene& scene);
  /// Goes to that sub-scene; opens the first page of team management if that fails and no sub-scene is open yet.
  void MoveTo(Type type, bool forced);
};
