/*
 * Builds cards through overloads that end in the one with two ids, where the player is looked up.
 * Its null passes up through the others, which therefore test the card before changing it.
 */
#include "cards/PlayerFactory.h"

#include "cards/myplayer/MyPlayerBase.h"
#include "cards/tables/PlayerTBL.h"

namespace PlayerFactory {

Ptr<PlayerBase> BuildNewCard(int uniqueID, int playerID) {
  return PlayerTBL::GetData(playerID) ? MakePtr<PlayerBase>(uniqueID, playerID) : nullptr;
}

Ptr<PlayerBase> BuildNewCard(int playerID) { return BuildNewCard(playerID, playerID); }

Ptr<PlayerBase> BuildNewCard(int playerID, uint8_t enchant, uint8_t rank) {
  Ptr<PlayerBase> card = BuildNewCard(playerID);
  if (!card) return nullptr;
  card->SetEnchant(enchant);
  card->SetPlayerRank(rank);
  return card;
}

Ptr<PlayerBase> BuildNewCardEnchant(int playerID) { return BuildNewCard(playerID, 1, 0); }

Ptr<PlayerBase> BuildNewCard(int playerID, PlayStyle playStyle) {
  Ptr<PlayerBase> card = BuildNewCardEnchant(playerID);
  if (card) card->playStyle = playStyle;
  return card;
}

// Ignores the enchant and rank that are passed in, and does not look in `PlayerTBL`.
Ptr<MyPlayerBase> BuildNewCard_MyPlayer(int uniqueID, uint8_t, uint8_t) { return MakePtr<MyPlayerBase>(uniqueID); }

}  // namespace PlayerFactory
