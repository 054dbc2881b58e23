#pragma once

#include "engine/ui/Label.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Warns the user before a pitch when their pitcher's stamina has fallen below the next of several thresholds.
class GameStaminaMessageUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELD(label_Text); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<Label> label_Text;
};
