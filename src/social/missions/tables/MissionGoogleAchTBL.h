#pragma once

#include "app/tables/Table.h"

struct MissionGoogleAchData {
  int id;
  std::string name;
  std::array<std::string, 3> code;
  std::array<int, 3> count;
};

/// The three achievements in the device's games service that each of the game's achievements unlocks, and at which
/// counts.
class MissionGoogleAchTBL : public KeyedTable<MissionGoogleAchTBL, MissionGoogleAchData, &MissionGoogleAchData::id> {
  MissionGoogleAchData ReadRow(const Row& row) override;
};
