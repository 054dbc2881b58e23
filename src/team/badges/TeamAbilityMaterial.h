#pragma once

#include "cards/recipes/PlayerMaterial.h"
#include "user/trophies/TrophyRoomManager.h"

struct TeamAbilityCreateData;

/// The recipe of one badge (`TeamAbility`), with the trophies that would be spent on it and the cards that were put
/// into it.
struct TeamAbilityMaterial {
  explicit TeamAbilityMaterial(const TeamAbilityCreateData& data);

  void InitTrophyMaterial(const TeamAbilityCreateData& data);
  /// How many slots ask for a card, and how many have one.
  int GetPlayerMaterialCount() const;
  int GetPlayerRegistCount() const;
  bool bAllRegisted() const { return GetPlayerRegistCount() >= GetPlayerMaterialCount(); }
  bool IsPossibleFixRegist() const;

  int teamAbilityID;
  std::vector<TrophyMaterial> lstTrophy;
  std::vector<PlayerMaterial> lstPlayer;
};
