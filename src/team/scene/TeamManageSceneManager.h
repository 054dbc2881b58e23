#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The sub-scenes of team management and the way back through them.
// Partial: equipment is not there yet.
class TeamManageSceneManager : public TSceneManager<TeamManageSubScene::Type> {
 public:
  using Type = TeamManageSubScene::Type;

  /// Whether the game has that sub-scene.
  static bool IsOpen(Type type);

  void Initialize(TeamManageScene& scene);
  Ptr<TeamManageSubScene> currentSubScene() const { return currentObject().As<TeamManageSubScene>(); }
  /// A sub-scene that is not open is refused with a toast.
  void MoveTo(Type type, bool forced);
  bool OnBack();
};
