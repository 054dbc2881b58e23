#pragma once

#include "engine/base/Date.h"

struct GoodsData;
struct GoodsSlotData;

// How a product reads, on every screen that sells it.

constexpr StringId kFree{936324};

/// The price as it will be charged; `before` is the one before a discount, or empty.
struct PriceTexts {
  PriceTexts(const GoodsData& goods, const GoodsSlotData& slot);

  std::string now, before;
};

/// The store's price of a charge id; empty while the store has not named one.
std::string GetStorePrice(int chargeID);
/// The sprite of the money that is paid; "-" for a purchase in the store.
std::string_view BuyIconOf(const GoodsData& goods);
/// "Gold Pack", or "Gold Pack x5" when that is what the slot sells.
std::string GoodsName(int itemUID, const GoodsSlotData& slot);
/// What it is for.
std::string GoodsDesc(int itemUID);
/// "x5", "3 days", "550"
std::string AmountText(const GoodsData& goods, const GoodsSlotData& slot);
/// What comes on top; empty without a bonus item.
std::string BonusItemText(const GoodsData& goods, const GoodsSlotData& slot);
/// Empty without bonus mileage.
std::string BonusMileageText(const GoodsSlotData& slot);
/// How long a sale or a cool-down still lasts.
std::string GetSaleTimeText(TimeSpan left);
/// The same to the second, in words.
std::string GetOfferTimeText(TimeSpan left);
