#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// The players whose cards may come out of a pack: those that the game lists for it. `packValue` is the pack's effect
/// value in `ItemTBL`; other tables name the pack's contents by that number.
std::vector<int> PlayersIn(int packValue);
/// Draws one card from each of `count` packs; the cards have no ids yet. The pack's description says how likely each
/// kind of card is; all cards of one kind are equally likely.
std::vector<Card> DrawPlayers(Peers& peers, int packValue, int count);
/// Picks `count` different players at random, or all of them if there are fewer.
std::vector<Card> DrawDifferent(Peers& peers, std::vector<int> players, int count);
StaffCard DrawStaff(Peers& peers);

}  // namespace StandIn
