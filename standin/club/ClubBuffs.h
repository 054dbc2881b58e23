#pragma once

#include "engine/base/Date.h"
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

/// What a result code of a purchase for the club says; 0 when it is done.
uint8_t BuyForClub(Users& users, const User& user, int claimedRank, const Goods& goods, const Offer& offer);
/// That the product's buff needs; 0 for other products.
int ClubLevelFor(const Goods& goods);

}  // namespace StandIn
