#pragma once

#include "cards/tables/PlayerDefinePartsItemTBL.h"

class PlayerBase;
struct PlayerPartsData;

/// The model parts that a player wears because of his card's equipment: when batting, and when fielding.
struct EquipMapping {
  using Slots = Map<PlayerEquipParts, int>;
  /// The equipment sets of which the player wears every piece: the ids of their model parts, by the set's id.
  using Sets = Map<int, std::vector<int>>;

  Slots hashAtk, hashDef;
  Sets setList;
  bool hasParts = false;
};

/// `parts` says whether the player wears short pants, which need other model parts for an ankle guard. If it is null, a
/// batter's ankle guard and the equipment in the slots after it are left out.
EquipMapping CheckEquipParts(const PlayerBase& card, bool isPitcher, std::span<const int> setEquipList,
                             bool isSeasonAITeam, const PlayerPartsData* parts);
