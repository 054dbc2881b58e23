#pragma once

#include "cards/PlayerBase.h"
#include "team/synergy/PlayerSynergyTBL.h"

namespace Synergy {

struct PlayerInfo {
  int playerID = 0;
  /// Whether a card of that player is there, whatever its enchant.
  bool isLineup = false;
};

/// How far a set of cards completes one synergy.
struct Progress {
  Ptr<const SynergyData> data;
  std::vector<PlayerInfo> lstPlayers;
  /// How many members are there with a card in the enchant range.
  int playerCount = 0;
  bool usableSynergy = false;
};

namespace Utility {

Progress ApplySynergy(const SynergyData& synergy, const CardList& cards);
/// How far one of the user's rosters completes each synergy, in the order of the table.
std::vector<Progress> GetApplySynergyList(int rosterNo);
/// Complete ones first, then those with more members there, then in the order of the table.
int CompareOrderNoEx(const Progress& left, const Progress& right);

}  // namespace Utility
}  // namespace Synergy
