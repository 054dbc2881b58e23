#pragma once

#include "ui/screens/UIBase.h"

class RewardRowUI;

/// The rewards for winning a level's pennant race, and for winning its post-season.
class SeasonRewardInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int level);

 private:
  Ref<RewardRowUI> uxPennantRaceRewardItems, uxPostSeasonRewardItems;
};
