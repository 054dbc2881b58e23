#pragma once

#include "modes/season/SeasonSeries.h"
#include "modes/season/scene/SeasonSubScene.h"

/// The user's season can go no further: says how it ended, plays out what is left of it and asks for the reward.
class SeasonFinishScene : public SeasonSubScene {
 public:
  explicit SeasonFinishScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonFinish) {}
  void Enter() override;
  bool OnBack() override { return true; }

 private:
  void OnFinishPostSeason();
  /// Decides what is left of that stage of the post-season; true if every series then has its winner.
  static bool OnResultSeries(SeasonSeries type);
  void OnSeasonResult();
};
