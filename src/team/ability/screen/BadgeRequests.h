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
  /// Called when the user wants roster B, and does not have it.
  Callback<> onClickRosterB;
  /// Called with the badge's id, and its slot with the chosen card.
  Callback<int, const PlayerMaterial&> onClickRegistCard;
  Callback<const TeamAbilityMaterial&> onClickManufacture;
  /// Called with the badge's id, how it is taken, and the cash that the user has agreed to.
  Callback<int, TeamAbilityRewardType, int> onClickReward;
  OnEquipBadge onClickTeamAbilityRegist;
  /// Called when the selection or the shown roster has changed; the screen fills this in itself.
  Callback<> onRefresh;
};
