#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class SingleRewardItem;

/// One reward in the list that opens after an advert. Adverts also fill a bingo board; the reward for a full line on it
/// has a look of its own.
class MultiRewardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ADRewardItemData& reward);

 private:
  Ref<SingleRewardItem> ad_RewardItem, bingo_RewardItem;
};
