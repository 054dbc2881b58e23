#pragma once

#include "app/tables/Table.h"

struct PlayerSynergyData {
  int uID = 0, skillUID = 0;
  /// Player ids; below 1 for none.
  std::array<int, 8> members{};
};

// Partial: only the columns that a match reads.
/// Groups of players who gain a skill when they play together. The start-up does not load it.
class PlayerSynergyTBL : public KeyedTable<PlayerSynergyTBL, PlayerSynergyData, &PlayerSynergyData::uID> {
  PlayerSynergyData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Ints<8>(6)}; }
};
