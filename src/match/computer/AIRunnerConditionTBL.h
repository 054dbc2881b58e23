#pragma once

#include "app/tables/Table.h"

struct AIRunnerConditionData {
  int runnerBase;
  int runnerSpeedMin, runnerSpeedMax;
  /// The steals that this row is for, by their expected result: 0 close, 1 safe, 2 out. -1 is for a full count with two
  /// outs, whatever the result.
  int stealChance;
  /// The chance that a runner tries to steal, from 0 to 1, for the slowest and for the fastest.
  float stealTryMin, stealTryMax;
  /// The situation in `AISituationTBL` that this row is for.
  int situationID;
};

/// How often the computer's runners try to steal.
class AIRunnerConditionTBL : public ListTable<AIRunnerConditionTBL, AIRunnerConditionData> {
 public:
  static const AIRunnerConditionData* GetData(int runnerBase, int stealChance, std::optional<int> situationID = {});

 private:
  AIRunnerConditionData ReadRow(const Row& row) override;
};
