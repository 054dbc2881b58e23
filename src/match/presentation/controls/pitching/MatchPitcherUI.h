#pragma once

#include "cards/PlayerEnums.h"
#include "match/presentation/controls/Joystick_N.h"
#include "match/presentation/controls/PlateControls.h"

class CoachNotice;
class MatchControlButtonItem;
class MatchPitchGaugeUI;
class MatchPitchPointUI;
class MatchPitchSelecterUI;

/// The pitcher's controls: choose a pitch with the stick, aim it with the stick, hold the button and let go in time.
class MatchPitcherUI : public PlateControls {
 public:
  NESTED_ENUM(MatchUI, int, Joystick, StrikeZone, ControlButton, PitchSelecter, PitchingPoint, PitchingGauge,
              BallPicker, FormShift, StaminaMessage, FailTutorial, Max)
  NESTED_ENUM(PitchStep, int, PitchSelect, CourseSelect, Pitching)

  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;
  using PlateControls::OnUpdate;
  void OnUpdate(StateType state) override;

  void SetCatcherLead(bool lead);
  void OnReleseStick();
  void OnReleasePitching();

  Ref<MatchPitchSelecterUI> pitchSelecterUI;
  Ref<MatchPitchGaugeUI> pitchGaugeUI;
  Ref<MatchControlButtonItem> button_Pitch, button_Balls, button_CatcherLead;

 private:
  bool IsShownIn(StateType state) const override;
  void OnCamChange() override;
  void BindStick();
  void BindButtons();

  void EnterPitchSelect();
  void EnterCourseSelect();
  void EnterPitchStart();
  void BeginStep(PitchStep step);
  void ShowStep(PitchStep step);
  void OnPressStick(const Joystick_N::Result& stick);
  void OnDragStick(const Joystick_N::Result& stick);
  void OnSetCatcherLead();
  void OnCatcherLead();
  void OnPressPitching();
  /// True if the button is held for the pitch that is due, and not since an earlier one.
  bool isWindingUp() const;
  void OnPitch();
  /// Called when the time to pitch has run out in a live match against another user. The match then throws the pitch as
  /// it is chosen here.
  void OnTimeOut();
  void OnBalls();

  Ref<MatchPitchPointUI> pitchPointUI;
  /// The coach's advice for each `PitchStep` but the last.
  std::vector<Ref<CoachNotice>> object_Coach;
  PitchStep pitchStep = PitchStep::PitchSelect;
};
