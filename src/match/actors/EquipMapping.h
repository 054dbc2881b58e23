#pragma once

#include "cards/tables/PlayerDefinePartsItemTBL.h"

class PlayerBase;
struct PlayerPartsData;

/// The model parts that a card's equipment puts on, when batting and when fielding.
struct EquipMapping {
  using Slots = Map<PlayerEquipParts, int>;
  /// The part ids of each complete set.
  using Sets = Map<int, std::vector<int>>;

  Slots hashAtk, hashDef;
  Sets setList;
  bool hasParts = false;
};

/// `parts` says which kind of pants an ankle guard must fit. If it is null, a batter's ankle guard and all items after
/// it are left out.
EquipMapping CheckEquipParts(const PlayerBase& card, bool isPitcher, std::span<const int> setEquipList,
                             bool isSeasonAITeam, const PlayerPartsData* parts);
