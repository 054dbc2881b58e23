#include "economy/shop/tables/ShopDirectListTBL.h"

TABLE(ShopDirectListTBL)

ShopDirectListData ShopDirectListTBL::ReadRow(const Row& row) {
  return {.packageUID = row.Int(0),
          .missionStep = row.Byte(1),
          .missionType = row.Int(2),
          .missionTypeValue = row.Byte(3),
          .missionNameStringID = row.StringId(4),
          .missionClearCondition = row.Int(5),
          .missionRewardItemID = row.Int(6),
          .missionRewardItemCount = row.Int(7)};
}

void ShopDirectListTBL::Add(ShopDirectListData&& step) {
  bool goesOn = !lstData->empty() && lstData->back().packageUID == step.packageUID;
  step.missionAddClearCondition = step.missionClearCondition + (goesOn ? lstData->back().missionAddClearCondition : 0);
  ListTable::Add(std::move(step));
}

const ShopDirectListData* ShopDirectListTBL::GetMissionListData(int uid, uint8_t step) {
  return FindRow([&](const auto& row) { return row.packageUID == uid && row.missionStep == step; });
}

std::vector<ShopDirectListData> ShopDirectListTBL::GetMissionListByUID(int uid) {
  std::vector<ShopDirectListData> steps;
  for (const auto* row : FindRows(&ShopDirectListData::packageUID, uid)) steps.push_back(*row);
  Sort(steps, [](const auto& a, const auto& b) { return Compare(a.missionStep, b.missionStep); });
  return steps;
}
