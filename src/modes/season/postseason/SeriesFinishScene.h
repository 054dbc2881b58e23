#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Plays out a stage of the post-season in which the user's club has nothing more to do, and reports its games.
class SeriesFinishScene : public SeasonSubScene {
 public:
  explicit SeriesFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::SeriesFinish) {}
  void Enter() override;
  bool OnBack() override { return true; }
};
