#pragma once

#include "standin/User.h"

namespace StandIn {

class Session;
struct Goods;

/// What the user holds of a purchase as soon as it is answered.
struct Delivery {
  /// Without an id when he keeps nothing: money, an opened pack, or what comes by mail.
  Item item;
  /// Follows the answer by one of the opening events.
  bool isOpened = false;
};

/// Money goes to the purse and items to the bag. A pack is only named: open it with `OpenItem` after the answer.
Delivery Deliver(User& user, const Goods& goods, int count);

}  // namespace StandIn
