#pragma once

#include "standin/User.h"

namespace StandIn {

class Session;
struct Goods;

/// What the answer to a purchase reports as delivered.
struct Delivery {
  /// Its unique id is 0 if it does not stay in the inventory: money, an opened pack, or what comes by mail.
  Item item;
  /// True if the answer is followed by an event that opens the pack.
  bool isOpened = false;
};

/// Gives the user what they have bought. Only a pack is left to the caller, who opens it with `OpenItem` after the
/// answer.
Delivery Deliver(User& user, const Goods& goods, int count);

}  // namespace StandIn
