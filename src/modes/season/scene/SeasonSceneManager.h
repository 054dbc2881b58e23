#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// The sub-scenes of the season, one of them current.
class SeasonSceneManager : public TStateManager<SeasonSubScene::Type> {
 public:
  /// Enters none of them.
  void Initialize(SeasonScene& scene);
};
