#pragma once

#include "app/tables/Table.h"

struct ShopDirectDefineData {
  int packageUID;
  StringId packageNameStringID, missionTextStringID;
  int packageValidDay;
  StringId packageValidDayStringID;
  std::string packageImageName, packageEmblemName;
  uint8_t packageRepurchaseState, directRewardsStepCount;
};

/// The mission packages, whose rewards the user earns step by step.
class ShopDirectDefineTBL
    : public KeyedTable<ShopDirectDefineTBL, ShopDirectDefineData, &ShopDirectDefineData::packageUID> {
  ShopDirectDefineData ReadRow(const Row& row) override;
};
