#pragma once

#include "modes/season/scene/SeasonSubScene.h"

/// The pages after a game: its result, the pick of a reward, and all that it has earned.
// Partial: only its place among the sub-scenes.
class SeasonMatchResultScene : public SeasonSubScene {
 public:
  explicit SeasonMatchResultScene(SeasonScene& root) : SeasonSubScene(root, Type::MatchResult) {}
  void Enter() override;
  void Execute() override;
  void OnNextPage() { currentPage = Page::RewardView; }

  NESTED_ENUM(Page, int, None = -1, ResultView, RewardPick, RewardView)
  Page currentPage = Page::None;
};
