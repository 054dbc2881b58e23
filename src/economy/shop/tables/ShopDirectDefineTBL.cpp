#include "economy/shop/tables/ShopDirectDefineTBL.h"

TABLE(ShopDirectDefineTBL)

ShopDirectDefineData ShopDirectDefineTBL::ReadRow(const Row& row) {
  return {.packageUID = row.Int(0),
          .packageNameStringID = row.StringId(1),
          .missionTextStringID = row.StringId(2),
          .packageValidDay = row.Int(3),
          .packageValidDayStringID = row.StringId(4),
          .packageImageName = row.Text(5),
          .packageEmblemName = row.Text(6),
          .packageRepurchaseState = row.Byte(7),
          .directRewardsStepCount = row.Byte(8)};
}
