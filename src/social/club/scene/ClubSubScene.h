#pragma once

#include "app/frame/SubScene.h"

class ClubScene;

/// The sub-scenes of the club scene. Links (`AppMove`) refer to them by number.
GAME_ENUM(ClubSubSceneType, int, Main, Search, Max)

/// A sub-scene of the club scene: the house of the user's club, or the list of all clubs.
class ClubSubScene : public SubScene<ClubScene, ClubSubSceneType> {
 public:
  using SubScene::SubScene;
  /// Updates the screen of this sub-scene.
  virtual void Refresh() = 0;
};
