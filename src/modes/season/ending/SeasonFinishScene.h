#pragma once

#include "modes/season/SeasonSeries.h"
#include "modes/season/scene/SeasonSubScene.h"

/// Ends a season in which the user can go no further: says how it ended, plays the post-season to its end without them,
/// and asks for the reward.
class SeasonFinishScene : public SeasonSubScene {
 public:
  explicit SeasonFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonFinish) {}
  void Enter() override;
  bool OnBack() override { return true; }

 private:
  void OnFinishPostSeason();
  /// Plays what is left of this stage of the post-season. True if every series then has its winner.
  static bool OnResultSeries(SeasonSeries type);
  void OnSeasonResult();
};
