#pragma once

#include "net/Result.h"

namespace Club {

/// Why `R_SHOP_BUY` is refused for a product of the club's shop; its codes for other products differ.
enum class BuffRefusal : uint8_t { TooFewPoints = 1, NotOnSale = 7, LevelTooLow, RankOutOfDate = 11, NoRight };

/// Tells the user whether their club has bought the buff.
void ShowBuffPurchase(Net::Result result);

}  // namespace Club
