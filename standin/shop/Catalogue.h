#pragma once

#include "economy/shop/GoodsTypes.h"
#include "standin/ByLanguage.h"

namespace StandIn {

/// One amount in which a product is sold.
struct Offer {
  int count = 0, price = 0;
  /// Before a discount, or 0; for a store product the charge id of the usual price.
  int usualPrice = 0;
  int bonusMileage = 0;
};

/// What makes a product more than a price.
struct Deal {
  GoodsEventType event = GoodsEventType::None;
  /// A day, unless `ShopRecord` counts it longer; for `PayBack`, how many purchases earn the bonus.
  int limit = 0;
  /// Between two free ones.
  int hours = 0;
  int usualPrice = 0;
  int bonusItem = 0, bonusCount = 0, bonusMileage = 0;
};

/// The products of the store: their rows of `ChargeTBL`.
struct StoreProduct {
  int id = 0;
  /// The pass's row, or the discount that a big sale's title names.
  int tag = 0;
  int usual = 0;
};

/// How its tile stands out.
struct Dress {
  GoodsTagType tag = GoodsTagType::None;
  ByLanguage text = "";
  /// A row of `CommonShopColorTBL`.
  uint8_t edge = 0;
};

/// A product, the same for every user; what he has used of its limit is in his `ShopRecord`.
struct Goods {
  std::array<Offer, 3> offers() const;
  bool isFree() const { return deal.event >= GoodsEventType::Free_Player && deal.event <= GoodsEventType::Free_Item; }
  bool isAdvert() const { return deal.event == GoodsEventType::Free_AD; }

  /// The records know it by this.
  int id;
  GoodsCategory category;
  int subCategory;
  GoodsBuyMethod pays;
  int itemID;
  /// Of the first amount; the others cost in proportion, and a club saves by buying several.
  int price;
  std::array<int, 3> counts;
  Dress dress = {};
  Deal deal = {};
  StoreProduct charge = {};
};

/// In the order in which the shop lists them.
std::span<const Goods> Catalogue();
const Goods* FindGoods(int id);
const Goods* FindGoodsByCharge(int chargeID);

}  // namespace StandIn
