#pragma once

// What the server's answers about items and goods tell the screen that has asked. `remain...` is the user's total
// afterwards.

#include "user/items/ItemUnit.h"

namespace Net {

/// A uniform put on or taken off.
struct EquipInfo {
  int invenID = 0, rosterNo = 0;
};

struct ItemUseInfo {
  bool isValid() const { return useItemID > 0; }

  int useItemID = 0, useCount = 0, remainCount = 0;
};

/// An item spent on a season team's condition or stamina.
struct UsedItemInfo {
  int uID = 0, itemID = 0, usedCount = 0, remainCount = 0, effectCategory = 0;
};

/// What a package, a money pack or a piece box held.
struct ItemOpenInfo {
  bool isValid() const { return obtainItems.isValid(); }

  uint8_t packageType = 0;
  int openItemID = 0;
  ItemUnitsEx obtainItems;
  int64_t remainPoint = 0, remainCash = 0, remainMileage = 0;
  int remainTrainingPoint = 0;
};

/// The item exchange asks for at most this many kinds of material. An answer with more is invalid.
constexpr int kExchangeMaterialCount = 4;
using ExchangeMaterials = std::array<int, kExchangeMaterialCount>;

struct ExchangeItemInfo {
  int nExchangeUID = 0, nCount = 0;
};

struct ExchangeEventItemInfo {
  int nSeq = 0, nRemainSecond = 0, nRewardItem = 0, nMaxCount = 0, nCost = 0, nCount = 0;
  ExchangeMaterials nMatItemUID{}, nMatItemCount{};
};

struct ExchangeInfo {
  std::vector<ExchangeItemInfo> Itemlist;
  std::vector<ExchangeEventItemInfo> eventItemlist;
};

struct ExchangeResultInfo {
  int nExchangeUID = 0, nExchangeCount = 0, nRewardItemUID = 0;
  int64_t nRemainGold = 0;
  ExchangeMaterials nMatItemUID{}, nMatItemCount{}, nMatItemInvenID{};
};

struct RouletteResultInfo {
  /// The ticket; 0 for a free spin.
  int usedItemID = 0;
  int rouletteIndex = 0;
  uint8_t rouletteType = 0;
  /// Counted from 0.
  uint8_t rouletteSlotIndex = 0;
  uint8_t freeRouletteCount = 0;
};

/// A purchase in the shop. A negative remaining amount means that the purchase has not changed that kind of money.
struct GoodsBuyData {
  int goodsID = 0;
  uint8_t slotIndex = 0;
  int64_t remainPoint = 0, remainCash = 0, remainMileage = 0, remainClubGold = 0;
  int remainTrainingPoint = 0;
  int itemInvenUID = 0, itemUID = 0, itemCount = 0;
  /// In seconds from now.
  int expireTime = 0;
};

struct BuffItemUseInfo {
  int nBuffItemID = 0;
  int64_t lRemainGold = 0, lRemainCash = 0;
  uint8_t btPlayInning = 0, btPlayType = 0, btPlayRosterNum = 0;
};

}  // namespace Net
