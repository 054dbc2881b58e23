/*
 * Edits the list of synergy ids and looks up the rows that include one player.
 */
#include "cards/rosters/SynergyIDs.h"

#include "cards/rosters/PlayerSynergyTBL.h"

bool Synergy::IDs::Remove(int id) {
  auto found = std::ranges::find(synergyIDs, id);
  if (found == synergyIDs.end()) return false;
  // An id added twice stays in the list once.
  synergyIDs.erase(found);
  return true;
}

std::vector<const SynergyData*> Synergy::IDs::GetAdjustSynergyList(int playerID) const {
  std::vector<const SynergyData*> synergies;
  for (int id : synergyIDs) {
    const SynergyData* row = PlayerSynergyTBL::GetData(id);
    // An id without a row is skipped.
    if (row && Contains(row->lstPlayers, playerID)) synergies.push_back(row);
  }
  return synergies;
}
