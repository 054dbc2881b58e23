#pragma once

#include "app/tables/Table.h"

GAME_ENUM(AISimulationType, int, Season, Versus, Challenge, Max)

GAME_ENUM(AISimulationDataType, int, APM_DEFAULT_VALUE_MIN, APM_DEFAULT_VALUE_MAX, APM_OUT_PER_MIN, APM_OUT_PER_MAX,
          APM_OUT_K_PER_MIN, APM_OUT_K_PER_MAX, APM_OUT_I_PER_MIN, APM_OUT_I_PER_MAX, APM_OUT_InD_PER_MIN,
          APM_OUT_InD_PER_MAX, APM_OUT_I_RUN_TRY_PER_MIN, APM_OUT_I_RUN_TRY_PER_MAX, APM_OUT_I_RUN_SUC_PER_MIN,
          APM_OUT_I_RUN_SUC_PER_MAX, APM_OUT_O_RUN_TRY_PER_MIN, APM_OUT_O_RUN_TRY_PER_MAX, APM_OUT_O_RUN_SUC_PER_MIN,
          APM_OUT_O_RUN_SUC_PER_MAX, APM_OUT_O_HOME_TRY_PER_MIN, APM_OUT_O_HOME_TRY_PER_MAX, APM_OUT_O_HOME_SUC_PER_MIN,
          APM_OUT_O_HOME_SUC_PER_MAX, APM_BB_PER_MIN, APM_BB_PER_MAX, APM_HB_PER_MIN, APM_HB_PER_MAX,
          APM_HIT_HR_PER_MIN, APM_HIT_HR_PER_MAX, APM_HIT_2B_PER_MIN, APM_HIT_2B_PER_MAX, APM_HIT_3B_PER_MIN,
          APM_HIT_3B_PER_MAX, APM_HIT_PLUSBASE_TRY_PER_MIN, APM_HIT_PLUSBASE_TRY_PER_MAX, APM_HIT_PLUSBASE_SUC_PER_MIN,
          APM_HIT_PLUSBASE_SUC_PER_MAX, APM_STEAL_1BR_TRY_PER_MIN, APM_STEAL_1BR_TRY_PER_MAX, APM_STEAL_1BR_SUC_PER_MIN,
          APM_STEAL_1BR_SUC_PER_MAX, APM_STEAL_2BR_TRY_PER_MIN, APM_STEAL_2BR_TRY_PER_MAX, APM_STEAL_2BR_SUC_PER_MIN,
          APM_STEAL_2BR_SUC_PER_MAX, APM_STEAL_3BR_TRY_PER_MIN, APM_STEAL_3BR_TRY_PER_MAX, APM_STEAL_3BR_SUC_PER_MIN,
          APM_STEAL_3BR_SUC_PER_MAX, APM_ERROR_COUNT_MIN, APM_ERROR_COUNT_MAX, APM_PITCHING_COUNT_MIN,
          APM_PITCHING_COUNT_MAX, APM_PITCHING_RELEASE_RATE, _MAX)

/// The chances, in percent, by which the simulator decides a play: one line per key, one cell per kind of match. Most
/// depend on the gap between two opponents' stats, such as the fielder's arm minus the runner's speed. The `_MIN` line
/// applies to the lowest gap and the `_MAX` line to the highest, so the `_MAX` line may hold the smaller chance.
class AISimulationDataTBL : public CustomTable<AISimulationDataTBL> {
 public:
  static void SetSimulType(AISimulationType type) { simulType = type; }
  static float GetData(AISimulationDataType type) { return AtOrEmpty(AtOrEmpty(Inst().data, type), simulType); }
  /// True if the file had all its lines, and the lowest gap between stats is below the highest.
  static bool isComplete() { return Inst().isWhole; }
  std::string ToString() const override { return Format("{0}({1})", name(), data.size()); }

  static inline AISimulationType simulType = AISimulationType::Season;

 private:
  bool Load() override;

  std::array<std::array<float, ToInt(AISimulationType::Max)>, ToInt(AISimulationDataType::_MAX)> data{};
  bool isWhole = false;
};
