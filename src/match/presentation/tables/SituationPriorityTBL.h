#pragma once

#include "app/tables/Table.h"
#include "match/simulation/SimulationResult.h"

GAME_ENUM(RelayEffectType, int, PitcherSituation, BatterSituation, BallTrail, HitResult, Score, PlayerChange, MiniMap,
          Max)

struct SituationPriorityData {
  SimulationResult result{};
  /// By `RelayEffectType`: the step, from 1 on, at which it plays, or -1. Those of one step play together.
  std::array<int, ToInt(RelayEffectType::Max)> sequence{};
};

/// The order in which the relay reports the kinds of plays.
class SituationPriorityTBL
    : public KeyedTable<SituationPriorityTBL, SituationPriorityData, &SituationPriorityData::result> {
 public:
  /// Null for a play without a row, with a log line unless the play is `_NONE`.
  static const SituationPriorityData* GetData(SimulationResult result);

 private:
  SituationPriorityData ReadRow(const Row& row) override;
};
