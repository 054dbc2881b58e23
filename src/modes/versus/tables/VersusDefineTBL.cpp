/*
 * Reads the versus constants by column position and serves them to callers as one record.
 */
#include "modes/versus/tables/VersusDefineTBL.h"

TABLE(VersusDefineTBL)

const VersusDefineData& VersusDefineTBL::GetData() {
  // Static because a reference to it leaves the method.
  static constexpr VersusDefineData kNone{};
  return Rows().empty() ? kNone : Rows().back();
}

VersusDefineData VersusDefineTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4),   row.Int(5),
          row.Int(6), row.Int(7), row.Int(8), row.Int(9), row.Float(10)};
}
