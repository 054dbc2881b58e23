#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class ProgressBar;
class Sprite;

/// The batter's concentration, as a gauge at the strike zone. Every swing costs some, and with little left he makes
/// less contact.
class HRDerbyConcentrateUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void SetWarningActive(float per);

  Ref<ProgressBar> progress_Concentrate;
  Ref<Sprite> sprite_Foreground;
  Ref<Object> goWarningGroup;
};
