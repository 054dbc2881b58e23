#pragma once

#include "modes/season/scene/SeasonSubScene.h"

class SeasonMatchResultSceneUI;

/// Shows the pages after a game, and then lets the season go on.
class SeasonMatchResultScene : public SeasonSubScene {
 public:
  explicit SeasonMatchResultScene(SeasonScene& root) : SeasonSubScene(root, Type::MatchResult) {}
  void Enter() override;
  void Exit() override;
  bool OnBack() override;

  Ref<SeasonMatchResultSceneUI> matchResultUI;
};
