#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class SingleRewardItem;

/// One reward in the list of an advert's result. Rewards for a bingo line look different.
class MultiRewardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ADRewardItemData& reward);

 private:
  Ref<SingleRewardItem> ad_RewardItem, bingo_RewardItem;
};
