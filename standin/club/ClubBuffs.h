#pragma once

#include "engine/base/Date.h"
#include "social/club/buffs/BuffPurchase.h"
#include "standin/Users.h"

namespace StandIn {

class Peers;
struct Goods;
struct Offer;

/// The buffs of one club, under its key.
struct ClubBuffs {
  struct Slot {
    int buffID = 0;
    DateTime ends;
    KEPT(buffID, ends)
  };

  /// How many wait, by the buff.
  std::map<int, int> owned;
  /// By their places.
  std::map<int, Slot> slots;
  KEPT(owned, slots)
};

/// Without those whose time is over.
ClubBuffs BuffsOf(const Users& users, int clubKey);
ClubBuffs& EditBuffs(Users& users, int clubKey);
/// 0 when the club must not have it in a slot.
int SecondsLeft(const ClubBuffs::Slot& slot);

/// Five slots of a buff each, and the seconds that are left unless a search asks.
std::function<void(PacketWriter&)> SlotsOf(const Users& users, int clubKey, bool withTime = true);

/// Buys the goods for the user's club, or returns why the club cannot have them.
std::optional<::Club::BuffRefusal> BuyForClub(Users& users, const User& user, int claimedRank, const Goods& goods,
                                              const Offer& offer);
/// That the product's buff needs; 0 for other products.
int ClubLevelFor(const Goods& goods);

}  // namespace StandIn
