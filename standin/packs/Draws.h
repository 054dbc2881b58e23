#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// The players whose cards may come out of a pack, as its list in the game shows them. `packValue` is the effect value
/// of the pack in `ItemTBL`, by which the tables name its contents.
std::vector<int> PlayersIn(int packValue);
/// Draws one card from each of `count` packs; the cards have no ids yet. The pack's description says how likely each
/// kind of card is; all cards of one kind are equally likely.
std::vector<Card> DrawPlayers(Peers& peers, int packValue, int count);
/// Picks `count` different players at random, or all of them if there are fewer.
std::vector<Card> DrawDifferent(Peers& peers, std::vector<int> players, int count);
StaffCard DrawStaff(Peers& peers);

}  // namespace StandIn
