#pragma once

#include "modes/season/derby/match/HRDerbyScreen.h"

class Label;

/// Shows the user's batter and his opponent before their match in the home run derby begins.
class HRDerbyStartUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<Unit::TeamInfoUI> ui_AwayTeam, ui_HomeTeam;
  Ref<CardUI> awayCard, homeCard;
  Ref<Label> label_RoundNo, label_Stadium;
};
