#pragma once

#include "app/tables/Table.h"

struct EquipGradeData {
  int gradeNo;
  std::string gradeName, gradeIcon;
  uint8_t gradeEquipNext;
};

/// The name and icon of each equipment grade.
class EquipGradeTBL : public KeyedTable<EquipGradeTBL, EquipGradeData, &EquipGradeData::gradeNo> {
  EquipGradeData ReadRow(const Row& row) override;
};
