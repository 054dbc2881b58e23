#pragma once

#include "app/tables/Table.h"

/// The price of taking a piece of equipment off a card, by the piece's grade.
struct EquipGradeRelieveData {
  NESTED_ENUM(CostType, int, Gold = 1, Cash)

  int gradeNo;
  CostType gradeRelieveCostType;
  int gradeRelieveCostValue;
};

class EquipGradeRelieveTBL
    : public KeyedTable<EquipGradeRelieveTBL, EquipGradeRelieveData, &EquipGradeRelieveData::gradeNo> {
  EquipGradeRelieveData ReadRow(const Row& row) override;
};
