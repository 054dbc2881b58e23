#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// Loads the season piece by piece. `Enter` asks for one piece; when it has come, the scene is entered again and asks
/// for the next.
class SeasonLoadScene : public SeasonSubScene {
 public:
  explicit SeasonLoadScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonLoad) {}
  void Enter() override;
  bool OnBack() override { return true; }

 private:
  void LoadSchedule();
};
