#pragma once

#include "app/tables/Table.h"

struct SkillGradeData {
  int gradeNo = 0;
  std::string gradeName, gradeIcon;
};

/// The name and icon of each skill grade.
class SkillGradeTBL : public KeyedTable<SkillGradeTBL, SkillGradeData, &SkillGradeData::gradeNo> {
  SkillGradeData ReadRow(const Row& row) override;
};
