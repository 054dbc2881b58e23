/*
 * Turns rows of the four substitution tables into rule structs; three of them share one reader for
 * the bench columns.
 */
#include "match/computer/AIChangeTables.h"

TABLE(AIBatterChangeConstTBL)
TABLE(AIRunnerChangeConstTBL)
TABLE(AIDefenseChangeConstTBL)
TABLE(AIPlayerChangeConstTBL)

namespace {

// `first` is where the four shared columns start, after the table's own. The shared part still
// leads in the braces below, because an aggregate's base is initialised before its fields.
AIBenchRule ReadBenchRule(const Row& row, int first) {
  return {row.Int(first), row.Int(first + 1) == 1, row.Int(first + 2), row.Int(first + 3)};
}

}  // namespace

AIBatterChangeData AIBatterChangeConstTBL::ReadRow(const Row& row) {
  return {ReadBenchRule(row, 2), row.Int(0) == 1, row.Int(1)};
}

AIRunnerChangeData AIRunnerChangeConstTBL::ReadRow(const Row& row) { return {ReadBenchRule(row, 1), row.Int(0)}; }

AIDefenseChangeData AIDefenseChangeConstTBL::ReadRow(const Row& row) {
  return {ReadBenchRule(row, 1), row.Enum<PlayerPosition>(0)};
}

AIPlayerChangeData AIPlayerChangeConstTBL::ReadRow(const Row& row) {
  return {row.Int(0),    row.Int(1),  row.Int(2),  row.Int(3),  row.Int(4),     row.Int(5),
          row.Int(6),    row.Int(7),  row.Int(8),  row.Int(9),  row.Int(10),    row.Int(11),
          row.Float(12), row.Int(13), row.Int(14), row.Int(15), row.Ints<6>(16)};
}
