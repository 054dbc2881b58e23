#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// Every card that may come out of a pack with that effect value, as its list in the game shows them.
std::vector<int> PlayersIn(int packValue);
/// As many cards as packs, without ids. First the kind is drawn, by the shares that the pack's description names; then
/// all its cards are alike.
std::vector<Card> DrawPlayers(Peers& peers, int packValue, int count);
/// So many of these players, each once and all alike; fewer when there are no more.
std::vector<Card> DrawDifferent(Peers& peers, std::vector<int> players, int count);
StaffCard DrawStaff(Peers& peers);

}  // namespace StandIn
