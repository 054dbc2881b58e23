/*
 * Holds one recipe's state, leaving the rules for slots and trophies to `Production`.
 */
#include "team/badges/TeamAbilityMaterial.h"

#include "cards/recipes/TeamAbilityCreateTBL.h"
#include "team/recipes/Production.h"

// Starts with trophies already chosen but the card slots empty. A recipe without card slots counts
// as filled from the start, since `bAllRegisted` then compares 0 with 0.
TeamAbilityMaterial::TeamAbilityMaterial(const TeamAbilityCreateData& data) : teamAbilityID(data.teamAbilityID) {
  InitTrophyMaterial(data);
  lstPlayer = Production::EmptySlots(data.playerDatas);
}

void TeamAbilityMaterial::InitTrophyMaterial(const TeamAbilityCreateData& data) {
  lstTrophy = Production::OfferTrophies(data.trophyDatas);
}

int TeamAbilityMaterial::GetPlayerMaterialCount() const { return Production::CountSlots(lstPlayer); }

int TeamAbilityMaterial::GetPlayerRegistCount() const { return Production::CountFilled(lstPlayer); }

bool TeamAbilityMaterial::IsPossibleFixRegist() const { return Production::HasNamedCard(lstPlayer); }
