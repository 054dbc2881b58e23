#pragma once

#include "match/presentation/simulation/GameSimulScoreBoardUI.h"

/// The line score and the count of a relay.
class GameRelayScoreBoardUI : public GameSimulScoreBoardUI {
 public:
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  /// It grows while the batter is at the plate.
  void ShowCount();

  float elapsed = 0;
};
