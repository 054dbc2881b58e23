#pragma once

#include "cards/rosters/TeamAbilityTypes.h"

class PlayerMaterial;
class Roster;
struct TeamAbilityData;
struct TeamAbilityMaterial;

/// Asks to put the badge into its slot. Badges have different shapes, and a roster has one slot for each shape.
using OnEquipBadge = Callback<const Ptr<Roster>&, const TeamAbilityData&>;

/// What the panels of the badge screen can ask of its scene.
struct BadgeRequests {
  /// Called when the user wants roster B, and does not have it.
  Callback<> onClickRosterB;
  /// Called when the user has chosen a card for a slot of a badge's recipe, with the badge's id and the filled slot.
  Callback<int, const PlayerMaterial&> onClickRegistCard;
  Callback<const TeamAbilityMaterial&> onClickManufacture;
  /// Called when the user collects or buys a badge (`Take`), or pays to have it finished at once (`FinishNow`): with
  /// the badge's id, and the diamonds that they have agreed to pay.
  Callback<int, TeamAbilityRewardType, int> onClickReward;
  OnEquipBadge onClickTeamAbilityRegist;
  /// Called when the selection or the shown roster has changed; the screen fills this in itself.
  Callback<> onRefresh;
};
