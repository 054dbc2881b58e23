#pragma once

enum class ShopOptionFilterType : int;
struct GoodsData;

/// The price of a product with the amount and the options that the buyer has chosen.
struct OptionPrice {
  /// The whole price: that of the amount, and that of the chosen options if the product has any.
  explicit OptionPrice(const GoodsData& goods);
  /// The part of the price that one choice adds.
  OptionPrice(const GoodsData& goods, ShopOptionFilterType filter);

  bool isReduced() const { return before > now; }

  int64_t now = 0;
  /// The price before a discount; 0 if there is no discount.
  int64_t before = 0;
};
