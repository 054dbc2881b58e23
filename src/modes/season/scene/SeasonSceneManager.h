#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// The sub-scenes of the season, one of them current.
class SeasonSceneManager : public TStateManager<SeasonSubScene::Type> {
 public:
  /// Enters none of them.
  void Initialize(SeasonScene& scene);

  /// Null when the current sub-scene is of another class, or there is none.
  template <class T = SeasonSubScene>
  T* Current() const {
    return dynamic_cast<T*>(currentObject().get());
  }
};
