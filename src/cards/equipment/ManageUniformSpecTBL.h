#pragma once

#include "app/tables/Table.h"

struct UniformBuffData {
  NESTED_ENUM(BuffType, int, condition = 1, stat_all)

  bool isCondition() const { return Type == BuffType::condition; }
  /// The item's name; empty if `ItemTBL` doesn't know the item.
  std::string GetName() const;

  int UniqueID, ItemID, HomeUniformID, AwayUniformID;
  BuffType Type;
  int Value;
};

/// What each uniform item looks like at home and away, and the buff it gives.
class ManageUniformSpecTBL : public KeyedTable<ManageUniformSpecTBL, UniformBuffData, &UniformBuffData::UniqueID> {
 public:
  /// Returns the row for the `itemEffectValue` of a uniform's item. An unknown one is logged and gives null.
  static const UniformBuffData* GetBuffInfo(int specID);

 private:
  UniformBuffData ReadRow(const Row& row) override;
};
