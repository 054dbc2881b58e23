/*
 * Turns table rows into steal conditions and finds one by base and expected result; the situation
 * narrows the search only if the caller gives one.
 */
#include "match/computer/AIRunnerConditionTBL.h"

TABLE(AIRunnerConditionTBL)

AIRunnerConditionData AIRunnerConditionTBL::ReadRow(const Row& row) {
  // The values fill the fields in the order of their declaration.
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Float(4), row.Float(5), row.Int(6)};
}

const AIRunnerConditionData* AIRunnerConditionTBL::GetData(int runnerBase, int stealChance,
                                                           std::optional<int> situationID) {
  return FindRow([&](const AIRunnerConditionData& row) {
    return row.runnerBase == runnerBase && row.stealChance == stealChance &&
           (!situationID || row.situationID == situationID);
  });
}
