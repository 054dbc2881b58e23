#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// The reward pages after the pennant race and after the post-season.
// Partial: only its place among the sub-scenes.
class SeasonResultScene : public SeasonSubScene {
 public:
  explicit SeasonResultScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonResult) {}
  void Enter() override;
};
