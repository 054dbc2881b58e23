#pragma once

#include "app/frame/TSceneManager.h"

class ClubScene;

/// Links name these numbers.
GAME_ENUM(ClubSubSceneType, int, Main, Search, Max)

/// One of the places of the club scene.
class ClubSubScene : public TSceneManager<ClubSubSceneType>::IScene, public Tracked {
 public:
  using Type = ClubSubSceneType;

  ClubSubScene(ClubScene& scene, Type type) : scene(scene), sceneType(type) {}

  bool isRootScene() const override { return false; }
  void Enter() override;
  /// Shows its screen anew.
  virtual void Refresh() = 0;

 protected:
  ClubScene& scene;
  const Type sceneType;
};
