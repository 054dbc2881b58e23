#pragma once

#include "app/tables/Table.h"
#include "match/simulation/SimulationResult.h"

GAME_ENUM(RelayEffectType, int, PitcherSituation, BatterSituation, BallTrail, HitResult, Score, PlayerChange, MiniMap,
          Max)

struct SituationPriorityData {
  SimulationResult result{};
  /// For each `RelayEffectType`, the step at which its panel plays, from 1 on, or -1 for never. Panels of the same step
  /// play together.
  std::array<int, ToInt(RelayEffectType::Max)> sequence{};
};

/// For each kind of simulated play, the order in which the panels (`RelayEffect`) show its parts, such as the ball's
/// path and the new score.
class SituationPriorityTBL
    : public KeyedTable<SituationPriorityTBL, SituationPriorityData, &SituationPriorityData::result> {
 public:
  /// Null for a play without a row, with a log line unless the play is `_NONE`.
  static const SituationPriorityData* GetData(SimulationResult result);

 private:
  SituationPriorityData ReadRow(const Row& row) override;
};
