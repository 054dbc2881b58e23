#pragma once

#include "engine/ui/Label.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Warns users before a pitch that their pitcher's stamina has fallen below another threshold.
class GameStaminaMessageUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELD(label_Text); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<Label> label_Text;
};
