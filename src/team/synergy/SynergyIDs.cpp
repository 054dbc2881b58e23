/*
 * Picks, from the synergies at work, those that list a given player.
 */
#include "team/synergy/SynergyIDs.h"

#include "team/synergy/PlayerSynergyTBL.h"

std::vector<const PlayerSynergyData*> Synergy::IDs::GetAdjustSynergyList(int playerID) const {
  std::vector<const PlayerSynergyData*> synergies;
  for (int id : ids) {
    const PlayerSynergyData* row = PlayerSynergyTBL::GetData(id);
    // Empty member cells hold ids below 1, so a player id of 0 could match them without this
    // check.
    if (row && playerID > 0 && Contains(row->members, playerID)) synergies.push_back(row);
  }
  return synergies;
}
