#pragma once

#include "team/growth/GrowthTab.h"

/// The training tab: one phase of a card at a time.
// Partial: only what the hub calls.
class PlayerTrainingUI : public GrowthTab {
 public:
  /// What the pass-down panel starts from; `hub->OnOpenPassDown()` opens it.
  int targetUid = 0;
  TrainingPhase selectPhase = TrainingPhase::None;
};
