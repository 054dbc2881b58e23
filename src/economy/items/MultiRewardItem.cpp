#include "economy/items/MultiRewardItem.h"

#include "economy/items/widgets/SingleRewardItem.h"
#include "engine/scene/FieldList.h"

COMPONENT(MultiRewardItem)

void MultiRewardItem::Describe(Fields& f) { FIELDS(ad_RewardItem, bingo_RewardItem); }

void MultiRewardItem::Apply(const ADRewardItemData& reward) {
  ad_RewardItem->SetActive(!reward.isBingoReward);
  bingo_RewardItem->SetActive(reward.isBingoReward);
  (reward.isBingoReward ? bingo_RewardItem : ad_RewardItem)->Apply(reward);
}
