/*
 * Turns the recurring pieces of growth answers into small values, and applies those values to the
 * user's items, money and cards. Reading and applying are separate steps, so a handler can take a
 * whole answer off the packet before it touches any state. Materials works the other way and
 * writes a request's cards and items.
 */
#include "team/growth/messages/GrowthFields.h"

#include "cards/utility/SearchUtility.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace Net::Growth {

// Braces evaluate from left to right, so `uniqueID` is read before `count`; a call with
// parentheses would not fix that order.
UsedItem UsedItem::Read(PacketRead& in) { return {in.ReadInt32(), in.ReadInt32()}; }

UsedItem UsedItem::ReadWithKind(PacketRead& in) {
  UsedItem item;
  int itemID;
  in.Into(item.uniqueID, itemID, item.count);
  return item;
}

void UsedItem::Apply() const { ItemManager::Inst().UseItem(uniqueID, count); }

SpentMoney SpentMoney::Read(PacketRead& in) { return {in.ReadInt64(), in.ReadInt64()}; }

void SpentMoney::Apply() const {
  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  user.Point_Add(-point);
  user.Cash_Add(-cash);
}

PlayerAddStat ReadStat(PacketRead& in) { return PlayerAddStat(in.ReadInRange(0, kStatCount - 1)); }

StatValues ReadStatValues(PacketRead& in) {
  StatValues values;
  for (int& value : values) value = in.ReadByte();
  return values;
}

void RemoveCards(const std::vector<int>& uIDs) {
  for (int uID : uIDs) {
    if (Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uID)) Manage::Utility::RemovePlayerCard(card);
  }
}

// Both copies are detached from the live card, so later changes to it show in neither.
CardChange Change(const Ptr<PlayerBase>& card, const std::function<void(PlayerBase&)>& change) {
  if (!card) return {};
  Ptr<PlayerBase> before = card->Clone();
  change(*card);
  return {before, card->Clone()};
}

// The returned function holds references to both lists, so it must run while they still exist.
std::function<void(PacketWriter&)> Materials(const CardList& cards, const std::vector<ItemUnitEx>& items) {
  return [&](PacketWriter& out) {
    out.WriteCount<uint8_t>(cards.size());
    for (const auto& card : cards) out.Write(card->uniqueID);
    out.WriteCount<uint8_t>(items.size());
    for (const ItemUnitEx& item : items)
      out.Write(ItemManager::Inst().GetUniqueID(item.itemID), static_cast<int>(item.itemCount));
  };
}

}  // namespace Net::Growth
