/*
 * Adds, builds, removes and looks up cards in one vector, by linear search. The filtered lists all
 * come from the first GetPlayers, which the others call with an extra condition wrapped around the
 * caller's.
 */
#include "cards/PlayerBaseList.h"

#include "app/helpers/Lists.h"
#include "cards/PlayerFactory.h"

bool PlayerBaseList::AddCard(Ptr<PlayerBase> card) {
  // Keeps null out of the list, since the searches and filters dereference each entry.
  if (!card) return false;
  cards.push_back(std::move(card));
  return true;
}

Ptr<PlayerBase> PlayerBaseList::BuildCard(int uniqueID, int playerID, uint8_t enchant, uint8_t rank) {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  // AddCard also serves as the null check on what the factory returned.
  if (!AddCard(card)) {
    Log::Error("[CARD] build is failed! ({0},{1},{2},{3})", uniqueID, playerID, enchant, rank);
    return nullptr;
  }
  card->uniqueID = uniqueID;
  return card;
}

// Erasing keeps the order of the other cards. If an id occurs twice, only the first card goes.
Ptr<PlayerBase> PlayerBaseList::RemoveCard(int uniqueID) {
  Ptr<PlayerBase> card = FindCard(uniqueID);
  if (card) cards.erase(std::ranges::find(cards, card));
  return card;
}

Ptr<PlayerBase> PlayerBaseList::FindCard(int uniqueID) const {
  return FirstOrEmpty(cards, [&](const auto& card) { return card->uniqueID == uniqueID; });
}

Ptr<PlayerBase> PlayerBaseList::FindCard2CardID(int playerID) const {
  return FirstOrEmpty(cards, [&](const auto& card) { return card->playerID() == playerID; });
}

// The result shares the card objects with this list, so changes to them show in both.
CardList PlayerBaseList::GetPlayers(const dgIsEqualCard& isEqualCard) const {
  CardList list;
  list.reserve(cards.size());
  std::ranges::copy_if(cards, std::back_inserter(list), [&](const auto& card) { return isEqualCard(*card); });
  return list;
}

CardList PlayerBaseList::GetPlayers(const dgIsEqualCard& isEqualCard, int roster, bool isInclude) const {
  return GetPlayers(
      [&](const PlayerBase& card) { return card.IsIncludeToRoster(roster) == isInclude && isEqualCard(card); });
}

CardList PlayerBaseList::GetUnAuctionPlayers(const dgIsEqualCard& isEqualCard) const {
  return GetPlayers([&](const PlayerBase& card) { return !card.isNoTransfer() && isEqualCard(card); });
}
