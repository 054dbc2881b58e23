/*
 * Reads a card kind and the cost of a skill change.
 */
#include "cards/tables/SkillChangeCostTBL.h"

TABLE(SkillChangeCostTBL)

SkillChangeCostData SkillChangeCostTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1)}; }
