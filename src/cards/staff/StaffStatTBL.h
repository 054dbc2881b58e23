#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"
#include "cards/staff/StaffTypes.h"

struct StaffStatData {
  Staff::Position position;
  uint8_t grade;
  PlayStyle style;
  StatValues addStat;
};

/// The stats that a staff card gives, by its position, grade and play style.
class StaffStatTBL : public ListTable<StaffStatTBL, StaffStatData> {
 public:
  static const StaffStatData* GetData(Staff::Position position, uint8_t grade, PlayStyle style);

 private:
  StaffStatData ReadRow(const Row& row) override;
};
