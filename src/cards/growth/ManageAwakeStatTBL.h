#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct AwakeStatData {
  static constexpr uint8_t kPitcher = 1, kBatter = 2;

  uint8_t type = 0;
  StatValues stats{};
};

/// What awakening adds to a pitcher and to a batter.
class ManageAwakeStatTBL : public KeyedTable<ManageAwakeStatTBL, AwakeStatData, &AwakeStatData::type> {
 public:
  static int GetAddStat(uint8_t type, PlayerAddStat statType) {
    return Find(type) ? At(Find(type)->stats, statType) : 0;
  }

 private:
  AwakeStatData ReadRow(const Row& row) override;
};
