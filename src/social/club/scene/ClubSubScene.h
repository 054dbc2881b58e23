#pragma once

#include "app/frame/SubScene.h"

class ClubScene;

/// Links in tables use these numbers.
GAME_ENUM(ClubSubSceneType, int, Main, Search, Max)

/// One of the places of the club scene.
class ClubSubScene : public SubScene<ClubScene, ClubSubSceneType> {
 public:
  using SubScene::SubScene;
  /// Refreshes its screen.
  virtual void Refresh() = 0;
};
