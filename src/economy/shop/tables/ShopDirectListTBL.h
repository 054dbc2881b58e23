#pragma once

#include "app/tables/Table.h"

struct ShopDirectListData {
  int packageUID;
  uint8_t missionStep;
  int missionType;
  uint8_t missionTypeValue;
  StringId missionNameStringID;
  int missionClearCondition, missionRewardItemID, missionRewardItemCount;
  /// What the package must have counted in all for this step.
  int missionAddClearCondition = 0;
};

/// The steps of each mission package, with their rewards.
class ShopDirectListTBL : public ListTable<ShopDirectListTBL, ShopDirectListData> {
 public:
  static const ShopDirectListData* GetMissionListData(int uid, uint8_t step);
  /// In the order of their steps.
  static std::vector<ShopDirectListData> GetMissionListByUID(int uid);

 private:
  ShopDirectListData ReadRow(const Row& row) override;
  void Add(ShopDirectListData&& step) override;
};
