#pragma once

#include "match/presentation/simulation/GameSimulScoreBoardUI.h"

/// The line score and the count of a simulated match that is reported play by play.
class GameRelayScoreBoardUI : public GameSimulScoreBoardUI {
 public:
  void OnExit(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
};
