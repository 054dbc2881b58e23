#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class ControlTimerUI;
class Label;
class Sprite;

// The notices of a homerun game. `GameHRModeSpecialBallUI` and `GameHRModeBullsEyeUI` hide themselves once their
// animation has ended.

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

/// Names the next pitch if it is a special ball, which is faster, for instance, or multiplies the points.
class GameHRModeSpecialBallUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(int ballID);

  Ref<Sprite> sprite_BG;
  Ref<Label> label_Text;
};

/// Names the part of the outfield to aim at.
class GameHRModeBullsEyeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(bool isL, bool isC, bool isR);

  Ref<Label> label_Text;
};

/// Says that the time is up.
class GameHRModeEndingUI : public PlayScreen {
  bool IsShownIn(StateType state) const override { return state == StateType::GameEnd; }
};
