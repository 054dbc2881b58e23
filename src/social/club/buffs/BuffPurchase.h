#pragma once

#include "net/Result.h"

namespace Club {

/// Tells the user whether his club has bought a buff, in the club and in the shop alike.
void ShowBuffPurchase(Net::Result result);

}  // namespace Club
