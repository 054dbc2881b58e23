#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Asks for the piece of the season that is due; each answer enters it again, until all is there.
class SeasonLoadScene : public SeasonSubScene {
 public:
  explicit SeasonLoadScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonLoad) {}
  void Enter() override;
  bool OnBack() override { return true; }

 private:
  void LoadSchedule();
};
