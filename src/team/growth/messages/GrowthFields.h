#pragma once

#include "team/growth/messages/GrowthMessages.h"

class PacketWriter;

/// The parts of which the growth messages are made.
namespace Net::Growth {

/// How much of one stack of an item was used up.
struct UsedItem {
  static UsedItem Read(PacketRead& in);
  /// Reads an entry that has the item's catalogue id between `uniqueID` and `count`.
  static UsedItem ReadWithKind(PacketRead& in);
  void Apply() const;

  int uniqueID = 0, count = 0;
};

struct SpentMoney {
  static SpentMoney Read(PacketRead& in);
  void Apply() const;

  int64_t point = 0, cash = 0;
};

PlayerAddStat ReadStat(PacketRead& in);
StatValues ReadStatValues(PacketRead& in);
void RemoveCards(const std::vector<int>& uIDs);
/// Changes the card and gives copies from before and after; does nothing without a card.
CardChange Change(const Ptr<PlayerBase>& card, const std::function<void(PlayerBase&)>& change);
/// Writes the cards and items that are to be turned into experience.
std::function<void(PacketWriter&)> Materials(const CardList& cards, const std::vector<ItemUnitEx>& items);

}  // namespace Net::Growth
