/*
 * Reads a grade number, its name and its icon.
 */
#include "cards/tables/SkillGradeTBL.h"

TABLE(SkillGradeTBL)

SkillGradeData SkillGradeTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1), row.Text(2)}; }
