/*
 * Reads the badge table and answers questions that also need the recipe table. Badges and recipes
 * are joined by uID, and a missing row on either side gives false or null.
 */
#include "cards/rosters/TeamAbilityTBL.h"

#include "cards/AddStatCells.h"
#include "cards/recipes/TeamAbilityCreateTBL.h"

TABLE(TeamAbilityTBL)

TeamAbilityData TeamAbilityTBL::ReadRow(const Row& row) {
  // Column 0 gives both ids: 7012 becomes uID 7012 and ID 7, the family code that FamilyOf reads
  // as Team.
  return {.uID = row.Int(0),
          .ID = row.Int(0) / 1000,
          .name = row.StringId(1),
          .effCategory = row.Enum<TEAM_ABILITY_EFFECT_CATEGORY>(2),
          .position = row.Enum<TeamAbilityPosition>(3),
          .grade = row.Int(4),
          .icon = row.Text(5),
          .deckTeamNo = row.Int(6),
          .deckEnchant = row.Int(7),
          .deckRank = row.Int(8),
          .isAwakening = row.Int(9) > 0,
          .deckPlayerCount = row.Int(10),
          .addStat = ReadAddStats(row, 11, 5),
          .desc = row.StringId(21)};
}

bool TeamAbilityData::isBM() const {
  const TeamAbilityCreateData* recipe = TeamAbilityCreateTBL::GetData(uID);
  return recipe && recipe->isBM();
}

bool TeamAbilityTBL::IsInAIList(int abilityID) {
  const TeamAbilityData* badge = GetData(abilityID);
  return badge && badge->abilityType() == TeamAbilityType::Team && badge->deckTeamNo == 0;
}

const TeamAbilityData* TeamAbilityTBL::GetDataByPlayerMaterial(int playerMaterialID) {
  const TeamAbilityCreateData* recipe = TeamAbilityCreateTBL::GetDataByPlayerID(playerMaterialID);
  // Two steps: from the player to a recipe, then from its teamAbilityID to the badge.
  return recipe ? GetData(recipe->teamAbilityID) : nullptr;
}
