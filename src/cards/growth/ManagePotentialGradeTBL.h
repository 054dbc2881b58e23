#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialGradeData {
  bool isSpecial = false;
  PotentialGrade grade = PotentialGrade::None;
  std::string iconName;
  int rate = 0;
  uint8_t statSlot = 0;
};

/// The grades that a card's potential can have, with their icons. For the card kinds in `ManagePotentialFunctionTBL`,
/// the grade is at least that of the row with `isSpecial`.
class ManagePotentialGradeTBL : public ListTable<ManagePotentialGradeTBL, PotentialGradeData> {
 public:
  static const PotentialGradeData* GetData(PotentialGrade grade);
  static PotentialGrade GetSpecialDefaultGrade();

 private:
  PotentialGradeData ReadRow(const Row& row) override;
};
