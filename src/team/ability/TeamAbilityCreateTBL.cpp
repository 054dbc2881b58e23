/*
 * Reads the recipes of the badges and finds one by a player that it names.
 */
#include "team/ability/TeamAbilityCreateTBL.h"

TABLE(TeamAbilityCreateTBL)

TeamAbilityCreateData TeamAbilityCreateTBL::ReadRow(const Row& row) {
  return {.teamAbilityID = row.Int(0),
          .teamAbilityType = row.Int(1),
          .column = row.Int(2),
          .row = row.Int(3),
          .parentID = row.Ints<4>(4),
          .completeTime = row.Int(8),
          .playerIDs = row.Ints<8>(17, 11)};
}

// An id of 0 or less finds nothing, even if a recipe's slot holds that number.
const TeamAbilityCreateData* TeamAbilityCreateTBL::GetDataByPlayerID(int playerID) {
  return FindRow([&](const auto& recipe) { return playerID > 0 && Contains(recipe.playerIDs, playerID); });
}
