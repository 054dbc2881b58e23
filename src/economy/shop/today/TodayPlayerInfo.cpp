/*
 * Stores the values of an offer together with the card built from them.
 */
#include "economy/shop/today/TodayPlayerInfo.h"

#include "cards/PlayerFactory.h"

void TodayPlayerInfo::CreatePlayerBase(int newPlayerID, uint8_t newEnchant, uint8_t newRank) {
  playerID = newPlayerID;
  enchant = newEnchant;
  rank = newRank;
  playerBase = PlayerFactory::BuildNewCard(playerID, enchant, rank);
}
