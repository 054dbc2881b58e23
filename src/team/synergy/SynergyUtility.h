#pragma once

#include "cards/PlayerBase.h"
#include "cards/rosters/PlayerSynergyTBL.h"

namespace Synergy {

struct PlayerInfo {
  int playerID = 0;
  /// Despite its name: whether the given cards include one of this player, whatever its enchant level.
  bool isLineup = false;
};

/// How far a set of cards completes one synergy, a group of players who gain a skill when they play together.
struct Progress {
  Ptr<const SynergyData> data;
  std::vector<PlayerInfo> lstPlayers;
  /// How many players of the group have a card with an enchant level in the required range.
  int playerCount = 0;
  bool usableSynergy = false;
};

namespace Utility {

Progress ApplySynergy(const SynergyData& synergy, const CardList& cards);
/// How far one of the user's rosters completes each synergy, in the order of the table.
std::vector<Progress> GetApplySynergyList(int rosterNo);
/// Puts complete synergies first, then those with more members in the set, then keeps the order of the table.
int CompareOrderNoEx(const Progress& left, const Progress& right);

}  // namespace Utility
}  // namespace Synergy
