#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Toggle;

/// The switches for the lineups and for the speed of a match that the computer plays.
class GameSimulMenuUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

  Callback<> onLinup;

 private:
  bool IsShownIn(StateType state) const override {
    return Match::IsBetween(state, StateType::PitcherAdmission, StateType::Pause);
  }
  void Apply() override;
  void OnLineup();
  void OnSimulSpeed();

  Ref<Toggle> toggle_Lineup, toggle_SimulSpeed;
};
