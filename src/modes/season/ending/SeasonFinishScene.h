#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// The user's season can go no further: plays out what is left of it.
// Partial: only its place among the sub-scenes.
class SeasonFinishScene : public SeasonSubScene {
 public:
  explicit SeasonFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonFinish) {}
  void Enter() override;
};
