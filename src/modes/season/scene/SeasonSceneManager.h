#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// The sub-scenes of the season, one of them current.
class SeasonSceneManager : public TStateManager<SeasonSubScene::Type> {
 public:
  /// Creates the sub-scenes, without entering one.
  void Initialize(SeasonScene& scene);
};
