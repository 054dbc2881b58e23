#pragma once

#include "economy/shop/GoodsTypes.h"
#include "standin/ByLanguage.h"

namespace StandIn {

/// One amount in which a product is sold.
struct Offer {
  int count = 0, price = 0;
  /// The price without the discount, or 0 if there is none; for a store product, the charge id of that price.
  int usualPrice = 0;
  int bonusMileage = 0;
};

/// The limits, waiting times, discounts and extras of a product.
struct Deal {
  GoodsEventType event = GoodsEventType::None;
  /// How often the product can be bought until `ShopRecord` counts anew, mostly on the next day. For `PayBack`, how
  /// many purchases earn the bonus.
  int limit = 0;
  /// How long the user waits between two free purchases.
  int hours = 0;
  int usualPrice = 0;
  int bonusItem = 0, bonusCount = 0, bonusMileage = 0;
};

/// Set if the phone's store sells the product for real money: `id` and `usual` are the rows of its price and its usual
/// price in `ChargeTBL`.
struct StoreProduct {
  int id = 0;
  /// For a monthly pass or a premium service, its id; for a big sale, the discount in percent that its title names.
  int tag = 0;
  int usual = 0;
};

/// How the product's tile stands out in the shop.
struct Dress {
  GoodsTagType tag = GoodsTagType::None;
  ByLanguage text = "";
  /// A row of `CommonShopColorTBL`.
  uint8_t edge = 0;
};

/// A product, the same for every user. What each of them has bought of it is in their `ShopRecord`.
struct Goods {
  std::array<Offer, 3> offers() const;
  bool isFree() const { return deal.event >= GoodsEventType::Free_Player && deal.event <= GoodsEventType::Free_Item; }
  bool isAdvert() const { return deal.event == GoodsEventType::Free_AD; }

  /// The users' records find the product by this id.
  int id;
  GoodsCategory category;
  int subCategory;
  GoodsBuyMethod pays;
  int itemID;
  /// The price of the first amount. The others cost in proportion, or less if the product is for a club.
  int price;
  std::array<int, 3> counts;
  Dress dress = {};
  Deal deal = {};
  StoreProduct charge = {};
};

/// All products, in the order in which the shop lists them.
std::span<const Goods> Catalogue();
const Goods* FindGoods(int id);
const Goods* FindGoodsByCharge(int chargeID);

}  // namespace StandIn
