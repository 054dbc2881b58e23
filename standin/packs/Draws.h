#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// Every card that may come out of a pack with that effect value, as its list in the game shows them.
std::vector<int> PlayersIn(int packValue);
/// Draws a card for each of so many packs, without ids. First the kind is drawn, by the shares that the pack's
/// description names; then all cards of that kind are equally likely.
std::vector<Card> DrawPlayers(Peers& peers, int packValue, int count);
/// Draws so many of these players, each only once and all equally likely; fewer if there are no more.
std::vector<Card> DrawDifferent(Peers& peers, std::vector<int> players, int count);
StaffCard DrawStaff(Peers& peers);

}  // namespace StandIn
