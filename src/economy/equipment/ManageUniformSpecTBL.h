#pragma once

#include "app/tables/Table.h"

struct UniformBuffData {
  NESTED_ENUM(BuffType, int, condition = 1, stat_all)

  int UniqueID, ItemID, HomeUniformID, AwayUniformID;
  BuffType Type;
  int Value;
};

/// What each uniform item looks like at home and away, and the buff it gives.
// Partial: only the columns and look-ups that are read so far.
class ManageUniformSpecTBL : public KeyedTable<ManageUniformSpecTBL, UniformBuffData, &UniformBuffData::UniqueID> {
 public:
  /// `specID` is the effect value of the uniform's item.
  static const UniformBuffData* GetBuffInfo(int specID) { return Find(specID); }

 private:
  UniformBuffData ReadRow(const Row& row) override;
};
