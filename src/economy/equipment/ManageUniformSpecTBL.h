#pragma once

#include "app/tables/Table.h"

struct UniformBuffData {
  NESTED_ENUM(BuffType, int, condition = 1, stat_all)

  bool isCondition() const { return Type == BuffType::condition; }
  /// Empty for an item without a row.
  std::string GetName() const;

  int UniqueID, ItemID, HomeUniformID, AwayUniformID;
  BuffType Type;
  int Value;
};

/// What each uniform item looks like at home and away, and the buff it gives.
class ManageUniformSpecTBL : public KeyedTable<ManageUniformSpecTBL, UniformBuffData, &UniformBuffData::UniqueID> {
 public:
  /// `specID` is the `itemEffectValue` of the uniform's item. Null for an unknown one, which is logged.
  static const UniformBuffData* GetBuffInfo(int specID);

 private:
  UniformBuffData ReadRow(const Row& row) override;
};
