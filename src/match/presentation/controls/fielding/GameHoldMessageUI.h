#pragma once

#include "engine/ui/Label.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Tells the user that a pick-off throw tires the pitcher or, in a live match, how many such throws are left.
class GameHoldMessageUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELD(label_Text); }

 private:
  bool IsShownIn(StateType state) const override {
    return state == StateType::Hold || (state == StateType::Control && isActive());
  }
  void Apply() override;

  Ref<Label> label_Text;
};
