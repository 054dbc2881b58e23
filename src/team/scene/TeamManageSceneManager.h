#pragma once

#include "team/scene/TeamManageSubScene.h"

/// The sub-scenes of team management and the way back through them.
// Partial: only what the login, the main menu and the card screens need.
class TeamManageSceneManager : public TSceneManager<TeamManageSubScene::Type> {
 public:
  using Type = TeamManageSubScene::Type;

  /// Where the user arrives and where the back key leaves the scene: the inventory, as long as there is no lobby.
  static constexpr Type home = Type::PlayerInven;
  /// Whether the game has that sub-scene.
  static bool IsOpen(Type type) { return type == Type::PlayerInven; }

  void Initialize(TeamManageScene& scene);
  Ptr<TeamManageSubScene> currentSubScene() const { return currentObject().As<TeamManageSubScene>(); }
  /// `Lobby` leads home; a sub-scene that is not open is refused with a toast.
  void MoveTo(Type type, bool forced);
  bool OnBack();
};
