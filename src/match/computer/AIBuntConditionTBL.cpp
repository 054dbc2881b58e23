/*
 * Reads a row of bunt conditions, whose columns follow the struct's field order.
 */
#include "match/computer/AIBuntConditionTBL.h"

TABLE(AIBuntConditionTBL)

AIBuntConditionData AIBuntConditionTBL::ReadRow(const Row& row) {
  return {row.Float(0), row.Float(1), row.Float(2), row.Float(3), row.Float(4), row.Float(5), row.Int(6), row.Int(7)};
}
