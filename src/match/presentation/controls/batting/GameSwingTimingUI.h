#pragma once

#include "engine/ui/Label.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Tells the user why a swing has missed: how early or late it was, and whether the aim was off.
class GameSwingTimingUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(label_Timing, object_MissGroup); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<Label> label_Timing;
  Ref<Object> object_MissGroup;
};
