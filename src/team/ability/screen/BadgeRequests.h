#pragma once

#include "team/ability/TeamAbilityTypes.h"

class PlayerMaterial;
class Roster;
struct TeamAbilityData;
struct TeamAbilityMaterial;

/// Badges have different shapes, and a roster has one slot for each shape. Asks to put the badge into its slot.
using OnEquipBadge = Callback<const Ptr<Roster>&, const TeamAbilityData&>;

/// What the panels of the badge screen can ask of its scene.
struct BadgeRequests {
  /// Called when the user wants roster B, and does not have it.
  Callback<> onClickRosterB;
  /// Called when the user has chosen a card for a slot of a badge's recipe, with the badge's id and the filled slot.
  Callback<int, const PlayerMaterial&> onClickRegistCard;
  Callback<const TeamAbilityMaterial&> onClickManufacture;
  /// Called with the badge's id, whether it is to be taken or finished at once, and the diamonds that the user has
  /// agreed to pay.
  Callback<int, TeamAbilityRewardType, int> onClickReward;
  OnEquipBadge onClickTeamAbilityRegist;
  /// Called when the selection or the shown roster has changed; the screen fills this in itself.
  Callback<> onRefresh;
};
