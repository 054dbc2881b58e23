/*
 * Resets both stores of cards and searches them by unique id, normal cards first. For a
 * user-created player the result is the `playerBase` inside his `MyPlayerBase`, so callers get one
 * type for both kinds.
 */
#include "cards/CardSet.h"

#include "app/helpers/Debug.h"

bool CardSet::Initialize(int count) {
  cards.Cleanup();
  cards_MyPlayer.Cleanup();
  invenCount = count;
  return isValid();
}

void CardSet::ResetInvenCount(int count) {
  Debug::LogFormat("[CARD] inven count reset! ({0} > {1})", invenCount, count);
  invenCount = count;
}

Ptr<PlayerBase> CardSet::FindCard(int uniqueID) const {
  if (auto card = FindCard_Player(uniqueID)) return card;
  auto created = FindCard_MyPlayer(uniqueID);
  return created ? created->playerBase : nullptr;
}

Ptr<PlayerBase> CardSet::RemoveCard(int uniqueID) {
  if (auto card = RemoveCard_Player(uniqueID)) return card;
  auto created = RemoveCard_MyPlayer(uniqueID);
  return created ? created->playerBase : nullptr;
}
