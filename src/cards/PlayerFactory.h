#pragma once

#include "cards/PlayerBase.h"

class MyPlayerBase;

/// Makes cards; null if `PlayerTBL` doesn't have the player. If no unique id is given, the player id stands in for it.
namespace PlayerFactory {

Ptr<PlayerBase> BuildNewCard(int uniqueID, int playerID);
Ptr<PlayerBase> BuildNewCard(int playerID);
Ptr<PlayerBase> BuildNewCard(int playerID, uint8_t enchant, uint8_t rank);
/// Makes the card at enchant 1.
Ptr<PlayerBase> BuildNewCardEnchant(int playerID);
/// Makes the card at enchant 1.
Ptr<PlayerBase> BuildNewCard(int playerID, PlayStyle playStyle);
/// A user-created player is always at enchant 0 and rank 0, whatever the server says.
Ptr<MyPlayerBase> BuildNewCard_MyPlayer(int uniqueID, uint8_t enchant = 0, uint8_t rank = 0);

}  // namespace PlayerFactory
