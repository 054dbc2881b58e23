#pragma once

#include "app/tables/Table.h"
#include "economy/ads/ADTypes.h"

/// A reward of the bingo board. Every slot gives the same one (`BingoReward`) when the user completes it by watching an
/// advert. Each line has its own (`BingoCompleteReward`), for completing all its slots.
struct BingoData {
  NESTED_ENUM(Type, int, None, BingoReward, BingoCompleteReward)

  Type type;
  /// The reward's number within its type. For a whole line, it is the number that `ADBingoData::LineSlots` expects.
  int rewardNo;
  ADRewardItemData::ItemCategory itemType;
  /// The id of an item, or of a player if `itemType` is `Player`.
  int rewardItemID;
  int rewardItemCount;
};

class BingoTBL : public ListTable<BingoTBL, BingoData> {
 public:
  static const BingoData* GetData(BingoData::Type type, int rewardNo);
  static std::vector<const BingoData*> GetBingoTypeList(BingoData::Type type) {
    return FindRows(&BingoData::type, type);
  }

 private:
  BingoData ReadRow(const Row& row) override;
};
