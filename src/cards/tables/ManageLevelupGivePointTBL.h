#pragma once

#include "app/tables/Table.h"

struct ManageLevelupGivePointData {
  int playerKind = 0, level = 0, levelupGivePoint = 0;
};

/// The points that a card of each kind gets at each level. Nothing in the game uses them.
class ManageLevelupGivePointTBL : public ListTable<ManageLevelupGivePointTBL, ManageLevelupGivePointData> {
 public:
  static const ManageLevelupGivePointData* GetData(int kind, int level);

 private:
  ManageLevelupGivePointData ReadRow(const Row& row) override;
};
