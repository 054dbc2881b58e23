#pragma once

#include "app/tables/Table.h"

struct ShopDirectListData {
  int packageUID;
  uint8_t missionStep;
  int missionType;
  uint8_t missionTypeValue;
  StringId missionNameStringID;
  int missionClearCondition, missionRewardItemID, missionRewardItemCount;
  /// What this step and all steps before it ask for together. The user's own count isn't reset after a step, so it is
  /// compared with this sum.
  int missionAddClearCondition = 0;
};

/// The steps of each mission package, with their rewards.
class ShopDirectListTBL : public ListTable<ShopDirectListTBL, ShopDirectListData> {
 public:
  static const ShopDirectListData* GetMissionListData(int uid, uint8_t step);
  /// The steps of a package, in their order.
  static std::vector<ShopDirectListData> GetMissionListByUID(int uid);

 private:
  ShopDirectListData ReadRow(const Row& row) override;
  void Add(ShopDirectListData&& step) override;
};
