/*
 * Reads cards and staff stats from server answers and applies them to the user's collections.
 * Reading and applying are separate steps, so a caller can parse a whole message before it changes
 * anything.
 */
#include "economy/packs/ReceivedCards.h"

#include "cards/CardManager.h"
#include "cards/collection/CollectionManager.h"
#include "cards/staff/StaffManager.h"
#include "net/PacketRead.h"

ReceivedCard ReceivedCard::Read(PacketRead& in) {
  ReceivedCard card;
  in.Into(card.uniqueID, card.playerID, card.enchant, card.skillID, card.price);
  card.playStyle = in.ReadEnum<PlayStyle>();
  card.rank = in.ReadByte();
  return card;
}

Ptr<PlayerBase> ReceivedCard::Collect() const {
  // Dressed first, so that the collection book is given a card with its skill, price and play
  // style.
  Ptr<PlayerBase> card = Dress(CardManager::Inst().BuildCard(uniqueID, playerID, enchant, rank));
  if (card) CollectionManager::Inst().CheckingCard(card);
  return card;
}

Ptr<PlayerBase> ReceivedCard::Dress(Ptr<PlayerBase> card) const {
  // Lets null through, so callers can wrap a build that may fail.
  if (!card) return card;
  card->skillUID = skillID;
  card->price = price;
  card->playStyle = playStyle;
  return card;
}

ReceivedStaffStat ReceivedStaffStat::Read(PacketRead& in) {
  // `AddStat` ignores a stat that this version does not know, so the card and all else in the answer still arrive.
  return {.uniqueID = in.ReadInt32(), .stat = PlayerAddStat(in.ReadByte()), .value = in.ReadByte()};
}

void ReceivedStaffStat::Apply() const {
  Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uniqueID);
  // A missing staff card is only logged, so the stats after it still get applied.
  staff ? staff->AddStat(stat, value) : Log::Error("[STAFF] card({0}) find is failed!", uniqueID);
}
