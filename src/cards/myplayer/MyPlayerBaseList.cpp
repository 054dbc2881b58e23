/*
 * Stores created players and finds them by unique id, slot or special motion. The searches go
 * through one vector and give an empty pointer if nobody matches. `GetPlayers` serves code that
 * works with ordinary cards: it hands out the cards inside the players, not copies.
 */
#include "cards/myplayer/MyPlayerBaseList.h"

#include "app/helpers/Lists.h"
#include "cards/PlayerFactory.h"

bool MyPlayerBaseList::AddCard(Ptr<MyPlayerBase> card) {
  // An empty entry would break the searches, which read through each pointer.
  if (!card) return false;
  cards_MyPlayer.push_back(std::move(card));
  return true;
}

Ptr<MyPlayerBase> MyPlayerBaseList::BuildCard_MyPlayer(int uniqueID, uint8_t enchant, uint8_t rank) {
  return cards_MyPlayer.emplace_back(PlayerFactory::BuildNewCard_MyPlayer(uniqueID, enchant, rank));
}

Ptr<MyPlayerBase> MyPlayerBaseList::RemoveCard(int uniqueID) {
  Ptr<MyPlayerBase> player = FindCard(uniqueID);
  // The pointer came from this vector, so `find` can't miss it, and `erase` gets a real entry. The
  // local pointer still holds the player for the caller.
  if (player) cards_MyPlayer.erase(std::ranges::find(cards_MyPlayer, player));
  return player;
}

Ptr<MyPlayerBase> MyPlayerBaseList::FindCard(int uniqueID) const {
  return FirstOrEmpty(cards_MyPlayer, [&](const auto& player) { return player->playerBase->uniqueID == uniqueID; });
}

Ptr<MyPlayerBase> MyPlayerBaseList::IsUsedForm(int specialMotionID) const {
  // 0 finds a player without a special motion, since `Reset` stores 0.
  return FirstOrEmpty(cards_MyPlayer, [&](const auto& player) { return player->specialMotionID == specialMotionID; });
}

Ptr<MyPlayerBase> MyPlayerBaseList::FindCardFromSlot(int slotNo) const {
  return FirstOrEmpty(cards_MyPlayer, [&](const auto& player) { return player->slotNo == slotNo; });
}

CardList MyPlayerBaseList::GetPlayers(const PlayerBaseList::dgIsEqualCard& isEqualCard) const {
  CardList list;
  for (const auto& player : cards_MyPlayer) {
    if (isEqualCard(*player->playerBase)) list.push_back(player->playerBase);
  }
  return list;
}

CardList MyPlayerBaseList::GetPlayers(const PlayerBaseList::dgIsEqualCard& isEqualCard, int roster,
                                      bool isInclude) const {
  return GetPlayers(
      [&](const PlayerBase& card) { return card.IsIncludeToRoster(roster) == isInclude && isEqualCard(card); });
}
