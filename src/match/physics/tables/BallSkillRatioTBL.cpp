/*
 * Builds an entry from the first four cells of its row.
 */
#include "match/physics/tables/BallSkillRatioTBL.h"

TABLE(BallSkillRatioTBL)

BallSkillData BallSkillRatioTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1), row.Byte(2), row.Byte(3)}; }
