#pragma once

#include "app/tables/Table.h"

struct AIRunnerConditionData {
  int runnerBase;
  int runnerSpeedMin, runnerSpeedMax;
  /// 0 close, 1 safe by a margin, 2 out by a margin, -1 a full count with two outs.
  int stealChance;
  /// From 0 to 1, for the slowest and for the fastest runner.
  float stealTryMin, stealTryMax;
  int situationID;
};

/// How readily the computer's runners steal.
class AIRunnerConditionTBL : public ListTable<AIRunnerConditionTBL, AIRunnerConditionData> {
 public:
  static const AIRunnerConditionData* GetData(int runnerBase, int stealChance, std::optional<int> situationID = {});

 private:
  AIRunnerConditionData ReadRow(const Row& row) override;
};
