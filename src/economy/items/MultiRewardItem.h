#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class SingleRewardItem;

/// One reward in the list that shows after an advert. Adverts also fill a bingo board, and the reward for a full line
/// of it looks different.
class MultiRewardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ADRewardItemData& reward);

 private:
  Ref<SingleRewardItem> ad_RewardItem, bingo_RewardItem;
};
