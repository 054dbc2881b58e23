/*
 * Reads the bingo rewards by column position, so the order of the columns matters.
 */
#include "economy/items/bingo/BingoTBL.h"

TABLE(BingoTBL)

BingoData BingoTBL::ReadRow(const Row& row) {
  return {.type = row.Enum<BingoData::Type>(0),
          .rewardNo = row.Int(1),
          .itemType = row.Enum<ADRewardItemData::ItemCategory>(2),
          .rewardItemID = row.Int(3),
          .rewardItemCount = row.Int(4)};
}

// Both keys are needed, because rewardNo counts only within its type.
const BingoData* BingoTBL::GetData(BingoData::Type type, int rewardNo) {
  return FindRow([&](const BingoData& row) { return row.type == type && row.rewardNo == rewardNo; });
}
