#pragma once

#include "app/tables/Table.h"

struct MissionGoogleAchData {
  int id;
  std::string name;
  std::array<std::string, 3> code;
  std::array<int, 3> count;
};

/// For each achievement of the game, the three achievements in the device's games service that it unlocks, and the
/// progress (`count`) that unlocks each.
class MissionGoogleAchTBL : public KeyedTable<MissionGoogleAchTBL, MissionGoogleAchData, &MissionGoogleAchData::id> {
  MissionGoogleAchData ReadRow(const Row& row) override;
};
