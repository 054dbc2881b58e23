#pragma once

#include "ui/screens/UIBase.h"

class RewardRowUI;

/// What the winner of a level's pennant race gets, and its champion.
class SeasonRewardInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int level);

 private:
  Ref<RewardRowUI> uxPennantRaceRewardItems, uxPostSeasonRewardItems;
};
