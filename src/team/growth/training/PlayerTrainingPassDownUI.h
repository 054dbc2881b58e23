#pragma once

#include "team/growth/GrowthTab.h"

/// Passes one phase of a card's training on to another card.
// Partial: only what the hub calls.
class PlayerTrainingPassDownUI : public GrowthTab {
 public:
  /// In place of `Init`; `hub->OnReturnTraining()` leads back.
  void Initialize(int /*srcUid*/, TrainingPhase /*phase*/) {}
};
