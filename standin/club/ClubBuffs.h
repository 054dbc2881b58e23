#pragma once

#include "engine/base/Date.h"
#include "social/club/buffs/BuffPurchase.h"
#include "standin/Users.h"

namespace StandIn {

class Peers;
struct Goods;
struct Offer;

/// The buffs of one club, stored under its key. A buff improves something for all members, such as the gold from games,
/// while it runs in one of the club's slots.
struct ClubBuffs {
  struct Slot {
    int buffID = 0;
    DateTime ends;
    KEPT(buffID, ends)
  };

  /// How many of each buff the club has in store, by the buff's id.
  std::map<int, int> owned;
  /// The running buffs, by the number of their slot.
  std::map<int, Slot> slots;
  KEPT(owned, slots)
};

/// The club's buffs, without those that have run out.
ClubBuffs BuffsOf(const Users& users, int clubKey);
ClubBuffs& EditBuffs(Users& users, int clubKey);
/// 0 once the buff has run out.
int SecondsLeft(const ClubBuffs::Slot& slot);

/// Writes the buff in each of the five slots, and the seconds that it has left unless `withTime` is false.
std::function<void(PacketWriter&)> SlotsOf(const Users& users, int clubKey, bool withTime = true);

/// Buys the goods for the user's club, or returns why the club cannot have them.
std::optional<::Club::BuffRefusal> BuyForClub(Users& users, const User& user, int claimedRank, const Goods& goods,
                                              const Offer& offer);
/// The club level that the product's buff needs; 0 for other products.
int ClubLevelFor(const Goods& goods);

}  // namespace StandIn
