#pragma once

enum class ShopOptionFilterType : int;
struct GoodsData;

/// What a product costs with the amount and the options that its buyer has chosen.
struct OptionPrice {
  /// All together; without options that is the price of the amount.
  explicit OptionPrice(const GoodsData& goods);
  /// The part of one choice.
  OptionPrice(const GoodsData& goods, ShopOptionFilterType filter);

  bool isReduced() const { return before > now; }

  int64_t now = 0;
  /// A discount; 0 when there has never been one.
  int64_t before = 0;
};
