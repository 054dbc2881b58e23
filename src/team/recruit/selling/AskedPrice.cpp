/*
 * Keeps an asked price in step with the digits typed for it, counted in price units. The upper
 * limit is enforced on each digit, the lower one only through isTooLow().
 */
#include "team/recruit/selling/AskedPrice.h"

#include "app/text/TextUtility.h"
#include "economy/market/MarketTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

namespace Auction {

AskedPrice::AskedPrice(int64_t usual, int64_t lowest, int64_t highest)
    : lowest(lowest), highest(highest), price_(usual), unit_(MarketSalePriceRangeTBL::GetPriceUnit(lowest)) {}

bool AskedPrice::Type(int digit) {
  // With a unit of 1,000, typing 5 and then 3 gives 53 and a price of 53,000.
  int64_t typed = typed_ * 10 + digit;
  if (typed * unit_ > highest) return false;
  // Ignores leading zeros.
  if (typed == 0) return true;
  typed_ = typed;
  price_ = typed * unit_;
  return true;
}

void AskedPrice::Set(int64_t price) {
  price_ = price;
  // The next digit starts a new number.
  typed_ = 0;
}

std::string AskedPrice::ColoredText() const {
  std::string text = Manage::Utility::GetMoneyText(price_);
  // "1,000" gives 4, so "53,000" splits into "53" and ",000".
  int zeros = Count(Manage::Utility::GetMoneyText(unit_)) - 1;
  int typed = std::max(0, Count(text) - zeros);
  return UIUtil::GetStringByHaxColor(text.substr(0, typed), CustomColor::Color_13) +
         UIUtil::GetStringByHaxColor(text.substr(typed), CustomColor::Color_07);
}

}  // namespace Auction
