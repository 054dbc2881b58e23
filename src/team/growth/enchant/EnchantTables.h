#pragma once

#include "app/tables/Table.h"
#include "cards/growth/UpgradeUtility.h"

// Rates are fractions of `BASE_PERCENTILE`.

struct EnchantPerData {
  uint8_t enchantValue = 0;
  int materialPricePerValue = 0, maxPerValue = 0;
};

/// An enchant tries to raise a card's level. This is its chance, by the level that the card has.
class ManageEnchantPerTBL : public KeyedTable<ManageEnchantPerTBL, EnchantPerData, &EnchantPerData::enchantValue> {
  EnchantPerData ReadRow(const Row& row) override;
};

struct EnchantEqualPlayerData {
  uint8_t enchantValue = 0;
  int additionalSuccessRate = 0;
};

/// A card of the same player that is given up for the enchant adds to the chance. This is how much, by that card's
/// level.
class ManageEnchantEqualPlayerTBL
    : public KeyedTable<ManageEnchantEqualPlayerTBL, EnchantEqualPlayerData, &EnchantEqualPlayerData::enchantValue> {
 public:
  /// 0 without a row.
  static int Get_AdditionalRate(uint8_t level) { return Find(level) ? Find(level)->additionalSuccessRate : 0; }

 private:
  EnchantEqualPlayerData ReadRow(const Row& row) override;
};

struct EnchantRestoreData {
  /// Getting a lost level back is never free, whatever the discount.
  static int GetCost(int tblCost, int evtRate) { return TeamManage::Upgrade::Utility::Discounted(tblCost, evtRate, 1); }
  int GetCost(int evtRate) const { return GetCost(costCash, evtRate); }

  int64_t minPrice = 0, maxPrice = 0;
  int costCash = 0;
};

/// What it costs to get a lost level back, by the card's price before the attempt.
class ManageEnchantRestoreTBL : public ListTable<ManageEnchantRestoreTBL, EnchantRestoreData> {
 public:
  static const EnchantRestoreData* GetData(int64_t auctionPrice);

 private:
  EnchantRestoreData ReadRow(const Row& row) override;
};

struct EnchantTrainerData {
  int itemId = 0;
  uint8_t grade = 0;
  int value = 0;
};

/// The items that raise the chance of one enchant.
class ManageEnchantTrainerTBL
    : public KeyedTable<ManageEnchantTrainerTBL, EnchantTrainerData, &EnchantTrainerData::grade> {
  EnchantTrainerData ReadRow(const Row& row) override;
};
