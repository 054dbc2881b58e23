#include "economy/items/MultiRewardItem.h"

#include "economy/items/widgets/SingleRewardItem.h"
#include "engine/scene/FieldList.h"

COMPONENT(MultiRewardItem)

void MultiRewardItem::Describe(Fields& f) { FIELDS(ad_RewardItem, bingo_RewardItem); }

void MultiRewardItem::Apply(bool isBingoReward, ADRewardItemData::Type type, ADRewardItemData::ItemCategory category,
                            int itemUID, int64_t itemCount) {
  ad_RewardItem->SetActive(!isBingoReward);
  bingo_RewardItem->SetActive(isBingoReward);
  (isBingoReward ? bingo_RewardItem : ad_RewardItem)->Apply(isBingoReward, type, category, itemUID, itemCount);
}
