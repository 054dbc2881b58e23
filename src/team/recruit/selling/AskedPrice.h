#pragma once

namespace Auction {

/// The price that the user asks for a card. They type the leading digits, and the market's price unit adds the zeros.
class AskedPrice {
 public:
  AskedPrice() = default;
  AskedPrice(int64_t usual, int64_t lowest, int64_t highest);

  /// Adds a digit; false, and nothing changes, if the price would be too high.
  bool Type(int digit);
  void SetLowest() { Set(lowest); }
  void SetHighest() { Set(highest); }

  bool isTooLow() const { return price_ < lowest; }
  int64_t price() const { return price_; }
  /// For instance "53,000", with the typed digits in one colour and the zeros in another.
  std::string ColoredText() const;

  int64_t lowest = 0, highest = 0;

 private:
  void Set(int64_t price);

  int64_t price_ = 0;
  /// The number that the user has typed; it counts price units.
  int64_t typed_ = 0;
  int unit_ = 1;
};

}  // namespace Auction
