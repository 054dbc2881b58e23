#pragma once

#include "app/tables/Table.h"

struct MissionGoogleAchData {
  int id;
  std::string name;
  std::array<std::string, 3> code;
  std::array<int, 3> count;
};

/// For each achievement of the game, the device's games service has three of its own. `code` holds their ids, and
/// `count` the progress with which the user unlocks each.
class MissionGoogleAchTBL : public KeyedTable<MissionGoogleAchTBL, MissionGoogleAchData, &MissionGoogleAchData::id> {
  MissionGoogleAchData ReadRow(const Row& row) override;
};
