#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class ControlTimerUI;
class Label;
class Sprite;

// What a homerun game announces. The notices of a pitch are taken away by their clips.

/// The countdown to the first pitch.
class GameHRModeStartUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  using PlayScreen::OnUpdate;
  void OnUpdate(StateType) override { Apply(); }

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::PitcherAdmission; }
  void Apply() override;

  Ref<ControlTimerUI> item_TimerUI;
};

/// Names the special ball that comes next.
class GameHRModeSpecialBallUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(int ballID);

  Ref<Sprite> sprite_BG;
  Ref<Label> label_Text;
};

/// Names the field to aim at.
class GameHRModeBullsEyeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(bool isL, bool isC, bool isR);

  Ref<Label> label_Text;
};

/// Time is up.
class GameHRModeEndingUI : public PlayScreen {
  bool IsShownIn(StateType state) const override { return state == StateType::GameEnd; }
};
