#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Loads the season piece by piece: each answer enters this scene again, which then asks for the next piece.
class SeasonLoadScene : public SeasonSubScene {
 public:
  explicit SeasonLoadScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonLoad) {}
  void Enter() override;
  bool OnBack() override { return true; }

 private:
  void LoadSchedule();
};
