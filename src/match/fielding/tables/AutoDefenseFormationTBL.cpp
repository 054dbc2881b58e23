/*
 * Turns each table row into an `AutoFormationData` by fixed cell numbers, so a column that moves
 * in the table has to move here too.
 */
#include "match/fielding/tables/AutoDefenseFormationTBL.h"

TABLE(AutoDefenseFormationTBL)

AutoFormationData AutoDefenseFormationTBL::ReadRow(const Row& row) {
  // A range takes two neighbouring cells, the minimum first: `range(2)` reads cells 2 and 3.
  auto range = [&](int cell) { return AutoFormationData::Range{row.Int(cell), row.Int(cell + 1)}; };
  AutoFormationData rule{.uID = row.Int(0),
                         .formationGroupID = row.Int(1),
                         .score = range(2),
                         .inning = range(4),
                         .outCount = range(6),
                         .strikeCount = range(8),
                         .ballCount = range(10),
                         .runnerSpeed = {range(20), range(22), range(24)},
                         .HitType = row.Enum<AutoFormationData::Side>(26),
                         .hitterSpeed = range(27),
                         .hitterPower = range(29),
                         .isAutoIcon = row.Bool(31)};
  // Fills the gap between the ranges, cells 12 to 19. A value other than 1 means no.
  for (int i = 0; i < Count(rule.runners); ++i) rule.runners[i] = row.Int(12 + i) == 1;
  return rule;
}
