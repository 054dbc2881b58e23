#pragma once

#include "team/ability/TeamAbilityTypes.h"

class PlayerMaterial;
class Roster;
struct TeamAbilityData;
struct TeamAbilityMaterial;

/// Asks to put the badge into the roster's slot of its shape.
using OnEquipBadge = Callback<const Ptr<Roster>&, const TeamAbilityData&>;

/// What the panels of the badge screen can ask of its scene.
struct BadgeRequests {
  /// The user wants roster B, and does not have it.
  Callback<> onClickRosterB;
  /// The badge's id, and its slot with the chosen card.
  Callback<int, const PlayerMaterial&> onClickRegistCard;
  Callback<const TeamAbilityMaterial&> onClickManufacture;
  /// The badge's id, how it is taken, and the cash that the user has agreed to.
  Callback<int, TeamAbilityRewardType, int> onClickReward;
  OnEquipBadge onClickTeamAbilityRegist;
  /// The selection or the shown roster has changed; the screen fills this in itself.
  Callback<> onRefresh;
};
