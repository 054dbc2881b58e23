#pragma once

#include "engine/ui/Label.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Tells the batter why he has missed: how early or late he was, and whether his aim was off.
class GameSwingTimingUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(label_Timing, object_MissGroup); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<Label> label_Timing;
  Ref<Object> object_MissGroup;
};
