#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The sub-scenes of team management and the way back through them.
class TeamManageSceneManager : public SubScenes<TeamManageSubScene> {
 public:
  using Type = TeamManageSubScene::Type;

  void Initialize(TeamManageScene& scene);
  /// Goes to that sub-scene; opens the lobby if that fails and none is open yet.
  void MoveTo(Type type, bool forced);
};
