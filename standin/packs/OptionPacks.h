#pragma once

#include "standin/Peers.h"

namespace StandIn {

/// What the buyer of an option pack has chosen for league, division, position and overall: for each, the number of the
/// option, from 1, or 0 for any.
struct PackOptions {
  /// What the choices add to the price of each pack; nothing if the pack doesn't offer one of them.
  std::optional<int> SurchargeFor(int itemID) const;
  /// The players of the pack's list who fit the choices.
  std::vector<int> PlayersIn(int itemID) const;
  std::vector<Card> Draw(Peers& peers, int itemID, int count) const;

  std::array<uint8_t, 4> chosen{};
};

bool IsOptionPack(int itemID);

}  // namespace StandIn
