#pragma once

#include "menu/options/OptionSubScene.h"

/// The tabs of the options.
class OptionSceneManager : public TSceneManager<OptionSubScene::Type> {
 public:
  void Initialize(OptionScene& scene);
};
