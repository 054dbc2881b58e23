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
  /// True while the user holds the button for the coming pitch. A button that is still held from the pitch before does
  /// not count.
  bool isWindingUp() const;
  void OnPitch();
  /// Called in a live match when the time to pitch has run out. The match then throws the pitch that is chosen at this
  /// moment.
  void OnTimeOut();
  void OnBalls();

  Ref<MatchPitchPointUI> pitchPointUI;
  /// The coach's advice for each `PitchStep` but the last.
  std::vector<Ref<CoachNotice>> object_Coach;
  PitchStep pitchStep = PitchStep::PitchSelect;
};
