#pragma once

#include "app/tables/Table.h"

GAME_ENUM(ShopOptionFilterType, int, Count, League, Division, Position, Overall, Max)

struct OptionFilterInfo {
  ShopOptionFilterType filterType;
  uint8_t optionIndex;
  int optionValue1, optionValue2;
  StringId optionStringID;
  /// `optionCost` is what the option adds to the price. `optionRealCost` is what it would add without the discount, or
  /// 0 if there is no discount.
  int64_t optionCost, optionRealCost;
};

struct RulePlayerOptionListData {
  uint8_t optionType = 0;
  std::vector<OptionFilterInfo> filterInfoList;
};

/// The options that card packs offer their buyers, by `optionType`.
class RulePlayerOptionListTBL : public CustomTable<RulePlayerOptionListTBL> {
 public:
  static const RulePlayerOptionListData* GetData(uint8_t optionType) { return Inst().dicData.Find(optionType); }
  void Destroy() override { dicData.Clear(); }

 private:
  bool Load() override;

  Map<uint8_t, RulePlayerOptionListData> dicData;
};
