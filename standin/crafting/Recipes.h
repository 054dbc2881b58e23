#pragma once

#include "cards/recipes/PlayerMaterial.h"
#include "standin/trophies/Trophies.h"
#include "user/trophies/TrophyRoomManager.h"

// What the recipes of cards and of badges have in common.
namespace StandIn {

class User;
struct Card;

/// The number that a recipe's slot keeps of a card: its player id times 100, plus its enchant level and its rank, or
/// plus 14 if it is awakened.
int Packed(const Card& card);
/// True if the user may give up that card, and the slot accepts it.
bool Fits(const User& user, int uniqueID, const PlayerMaterialData& slot);
/// Takes the card from the user and returns it as `Packed` does.
int GiveUp(User& user, int uniqueID);
/// Takes the offered trophies from `won`; false if they are not what the recipe asks for, or too few.
bool PayTrophies(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered,
                 std::map<int, Trophies::Won>& won);

}  // namespace StandIn
