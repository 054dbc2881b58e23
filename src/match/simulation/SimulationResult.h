#pragma once

/// What the simulator has done in one turn. `_CHANGE_PITCHER` stands for any substitution.
GAME_ENUM(SimulationTurnResult, int, _NONE, _CHANGE_PITCHER, _NEXT_BATTER, _STEAL_BASE, _SCORE, _INNING_CHANGE,
          _GAME_END)

/// The simulated play. In a name, `_13BASE_2_2HOME` says that the runners from first and third went to second and home.
/// The plays of one kind of hit follow each other, from the fewest runs to the most.
GAME_ENUM(SimulationResult, int, _NONE, _BALLS, _BALLS_1POINT, _STRIKE_OUT, _HIT, _HIT_1POINT, _HIT_2POINT, _HIT_2BASE,
          _HIT_2BASE_1POINT, _HIT_2BASE_2POINT, _HIT_2BASE_3POINT, _HIT_3BASE, _HIT_3BASE_1POINT, _HIT_3BASE_2POINT,
          _HIT_3BASE_3POINT, _OUTFIELD_F_OUT, _OUTFIELD_F_OUT_2BASE_2_3BASE_OUT, _OUTFIELD_F_OUT_2BASE_2_3BASE,
          _OUTFIELD_F_OUT_3BASE_2_HOME_OUT, _OUTFIELD_F_OUT_3BASE_2_HOME_1POINT, _OUTFIELD_F_OUT_23BASE_2_3HOME_1POINT,
          _INFIELD_B_OUT, _INFIELD_B_2OUT, _INFIELD_B_1BASE_2_2BASE_OUT, _INFIELD_B_2BASE_2_3BASE_OUT,
          _INFIELD_B_OUT_3BASE_2_HOME_1POINT, _INFIELD_B_3BASE_2_HOME_OUT, _INFIELD_B_2OUT_3BASE_2_HOME_1POINT,
          _INFIELD_B_2OUT_23BASE_2_3HOME_1POINT, _INFIELD_B_2OUT_13BASE_2_2HOME_1POINT, _STEAL_12BASE,
          _STEAL_12BASE_FAIL, _STEAL_23BASE, _STEAL_23BASE_FAIL, _STEAL_3HBASE, _STEAL_3HBASE_FAIL, _HOMERUN_1RUNNER,
          _HOMERUN_2RUNNER, _HOMERUN_3RUNNER, _HOMERUN_4RUNNER)

/// What the plays from `first` to `last` have in common.
template <class Value>
struct SimulationRange {
  SimulationResult first, last;
  Value value;
};

/// The value of the first range that contains the play; nothing if there is none.
template <class Value, size_t count>
std::optional<Value> Classify(SimulationResult result, const SimulationRange<Value> (&ranges)[count]) {
  auto* range = FindIf(ranges, [&](auto& each) { return result >= each.first && result <= each.last; });
  return range ? std::optional(range->value) : std::nullopt;
}
