/*
 * Leads the user through a pitch and hands the result to the match. `pitchStep` says what the
 * input means: the stick first picks a pitch, then moves the aim, and does nothing once the pitch
 * has begun. Each `PitchAndSteal` starts with the choice of a pitch, or with the aim if the
 * catcher makes a call. The pitch goes out when the button is released, when the needle runs into
 * the fail zone or when the time is up.
 */
#include "match/presentation/controls/pitching/MatchPitcherUI.h"

#include "app/frame/GameSetting.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/presentation/controls/MatchControlButtonUI.h"
#include "match/presentation/controls/MatchJoystickUI.h"
#include "match/presentation/controls/MatchStrikeZoneUI.h"
#include "match/presentation/controls/pitching/MatchPitchGaugeUI.h"
#include "match/presentation/controls/pitching/MatchPitchPointUI.h"
#include "match/presentation/controls/pitching/MatchPitchSelecterUI.h"
#include "match/presentation/notices/CoachNotice.h"

TEMPLATE("GamePlay/PitcherUI", MatchPitcherUI)

void MatchPitcherUI::Describe(Fields& f) {
  PlateControls::Describe(f);
  FIELD(object_Coach);
}

void MatchPitcherUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  joystickUI = LoadUI<MatchJoystickUI>(Joystick, "JoystickUI");
  strikeZoneUI = LoadUI<MatchStrikeZoneUI>(StrikeZone, "StrikeZoneUI");
  auto buttons = LoadUI<MatchControlButtonUI>(ControlButton, "ControlButtonUI");
  pitchSelecterUI = LoadUI<MatchPitchSelecterUI>(PitchSelecter, "PitchSelecterUI");
  pitchPointUI = LoadUI<MatchPitchPointUI>(PitchingPoint, "PitchPointUI");
  pitchGaugeUI = LoadUI<MatchPitchGaugeUI>(PitchingGauge, "PitchGaugeUI");
  LoadUI(BallPicker, "BallPickerUI");
  LoadUI(FormShift, "FormShiftUI");
  LoadUI(StaminaMessage, "StaminaMessageUI");
  LoadUI(FailTutorial, "FailTutorialUI");

  button_Pitch = buttons->Item(0);
  button_Balls = buttons->Item(1);
  button_CatcherLead = buttons->Item(2);
  BindStick();
  BindButtons();
  // The needle's run into the fail zone pitches without a release of the button. The gauge has
  // already stopped itself, so this leads straight to `OnPitch`.
  pitchGaugeUI->onFinish = {this, &MatchPitcherUI::OnPitch};
  // The event shares its name with the method `OnPitch` but leads to `OnTimeOut`: here the match
  // asks for the pitch.
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnPitch, this, &MatchPitcherUI::OnTimeOut);
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnResizeStrikeZone, this, &MatchPitcherUI::OnCamChange);
  SetActiveAll(false);
}

void MatchPitcherUI::BindStick() {
  joystickUI->onBeginEvent = {this, &MatchPitcherUI::OnPressStick};
  joystickUI->onMoveEvent = {this, &MatchPitcherUI::OnDragStick};
  joystickUI->onEndEvent = [this](const auto&) { OnReleseStick(); };
  // A tap on the wheel counts as letting go of the stick, so both ways of choosing end in
  // `OnReleseStick`.
  pitchSelecterUI->onTap = [this] { joystickUI->onEndEvent({}); };
}

void MatchPitcherUI::BindButtons() {
  auto isBeforePitch = [](StateType state) { return state == StateType::PitchAndSteal; };
  button_Pitch->onPress = {this, &MatchPitcherUI::OnPressPitching};
  button_Pitch->onRelease = {this, &MatchPitcherUI::OnReleasePitching};
  // No state of the match makes this button appear: `ShowStep` does, once a pitch is chosen.
  button_Pitch->onActive = [](StateType) { return false; };
  button_Balls->onClick = {this, &MatchPitcherUI::OnBalls};
  button_Balls->onActive = isBeforePitch;
  button_CatcherLead->onClick = {this, &MatchPitcherUI::OnSetCatcherLead};
  button_CatcherLead->onActive = isBeforePitch;
}

bool MatchPitcherUI::IsShownIn(StateType state) const {
  return IsPitchState(state) && gameMgr().defenseTeam->isMyTeam();
}

void MatchPitcherUI::OnEnter(StateType state) {
  PlateControls::OnEnter(state);
  // Starts the steps afresh for each pitch, whatever step the last one ended in.
  if (isActive() && state == StateType::PitchAndSteal) OnCatcherLead();
}

void MatchPitcherUI::OnUpdate(StateType state) {
  PlateControls::OnUpdate(state);
  bool isPitchDue = state == StateType::PitchAndSteal;
  // The last step has no coach, so its index falls outside the list and nothing is called.
  if (HasIndex(object_Coach, ToInt(pitchStep))) object_Coach[ToInt(pitchStep)]->Await(isPitchDue);
}

void MatchPitcherUI::OnCamChange() {
  strikeZoneUI->Refresh();
  for (Object* part : {&pitchSelecterUI->object(), &pitchGaugeUI->object(), &pitchPointUI->object()}) {
    MatchStrikeZoneUI::CenterOnZone(*part);
  }
}

void MatchPitcherUI::SetCatcherLead(bool lead) {
  // The setting must be stored first, as `OnCatcherLead` asks the match for the lead again instead
  // of taking `lead`.
  GameSetting::UpdateSetting(SettingType::PlayOptionCatcherLead, lead);
  OnCatcherLead();
}

void MatchPitcherUI::OnSetCatcherLead() { SetCatcherLead(!gameMgr().isCatcherLead()); }

void MatchPitcherUI::OnCatcherLead() {
  bool isLead = gameMgr().isCatcherLead();
  button_CatcherLead->SetLit(isLead);
  PitchType pitchType = PitchType::Max;
  Vec3 target{0};
  // If the catcher has no call to make, the user chooses the pitch as if the lead were off.
  if (!isLead || !Match::Utility::CalcCatcherLead(pitchType, target)) return EnterPitchSelect();
  pitchPointUI->SetCatcherLead(target);
  // Set directly, because the wheel may still be locked from the last pitch and `OnSeletected`
  // would then refuse. It must precede `EnterCourseSelect`, which reads the choice.
  pitchSelecterUI->selectedIdx = ToInt(pitchType);
  EnterCourseSelect();
}

void MatchPitcherUI::EnterPitchSelect() {
  pitchSelecterUI->Reset();
  pitchPointUI->SetCatcherLeadActive(false);
  // Puts the aim back in the middle, so that it does not keep the place of an earlier pitch or
  // call.
  pitchPointUI->Refresh({0, 0});
  ShowStep(PitchStep::PitchSelect);
}

void MatchPitcherUI::EnterCourseSelect() {
  pitchSelecterUI->ChangeStep(true);
  pitchPointUI->OnSelectedPitchType(pitchSelecterUI->selectType());
  ShowStep(PitchStep::CourseSelect);
}

// Resets every coach, not just the one of the new step, so that advice from the step left behind
// does not stay.
void MatchPitcherUI::BeginStep(PitchStep step) {
  pitchStep = step;
  for (const Ref<CoachNotice>& coach : object_Coach) coach->Reset();
}

void MatchPitcherUI::ShowStep(PitchStep step) {
  BeginStep(step);
  bool isAiming = step == PitchStep::CourseSelect;
  // Stops a sweep that may still be running and clears its grade, as `OnPitch` can come back to
  // aiming in the middle of one.
  pitchGaugeUI->Reset();
  for (UIBase* part :
       std::initializer_list<UIBase*>{pitchPointUI.get(), strikeZoneUI.get(), pitchGaugeUI.get(), button_Pitch.get()}) {
    part->SetActive(isAiming);
  }
  joystickUI->SetEnable(true);
  // While aiming, the stick stays where it is let go, so the aim holds while the user reaches for
  // the button. On the wheel it springs back.
  joystickUI->isReleaseReset = !isAiming;
  joystickUI->MoveStick({0, 0});
}

void MatchPitcherUI::EnterPitchStart() {
  BeginStep(PitchStep::Pitching);
  joystickUI->SetEnable(false);
  pitchGaugeUI->StartSweep();
  pitchPointUI->OnPitch();
}

void MatchPitcherUI::OnPressStick(const Joystick_N::Result& stick) {
  // Hidden while the stick is held, since a change of the lead would start the steps over under
  // the user's thumb.
  button_CatcherLead->SetActive(false);
  OnDragStick(stick);
}

void MatchPitcherUI::OnDragStick(const Joystick_N::Result& stick) {
  if (pitchStep == PitchStep::CourseSelect) pitchPointUI->Refresh(stick.deltaPosition);
  if (pitchStep == PitchStep::PitchSelect) pitchSelecterUI->OnSeletected(ToInt(stick.direction));
}

void MatchPitcherUI::OnReleseStick() {
  StateType state = gameMgr().GetGameState();
  // Passing the state leaves it to the button's `onActive` whether it comes back, which it does
  // only before a pitch.
  button_CatcherLead->SetActive(state);
  // The match may have moved on while the stick was held, and then there is no pitch left to aim.
  if (pitchStep == PitchStep::PitchSelect && state == StateType::PitchAndSteal) EnterCourseSelect();
}

void MatchPitcherUI::OnPressPitching() {
  EnterPitchStart();
  gameMgr().gameInterface.OnPitchStart();
}

bool MatchPitcherUI::isWindingUp() const {
  return isActive() && pitchStep == PitchStep::Pitching && gameMgr().GetGameState() == StateType::PitchAndSteal;
}

void MatchPitcherUI::OnReleasePitching() {
  if (!isWindingUp()) return;
  // The needle must stop first, as that settles the grade and the values `OnPitch` sends.
  pitchGaugeUI->StopSweep();
  OnPitch();
}

void MatchPitcherUI::OnPitch() {
  Match::GameManager& match = gameMgr();
  // The gauge and the button can both lead here for the same pitch, so one that is already thrown
  // is not sent again.
  if (!isWindingUp() || match.gameInfo.pitch.isThrow) return;
  // The gauge's needle runs on while the match is stopped, but nobody pitches then.
  if (match.isGameStop()) return EnterCourseSelect();
  match.gameInterface.OnPitch(pitchPointUI->pitchingPosition(), pitchSelecterUI->selectType(),
                              pitchGaugeUI->pitchRelease, pitchGaugeUI->pitchValue, pitchGaugeUI->curValue);
}

void MatchPitcherUI::OnTimeOut() {
  // Leaves the choosing steps, so that the stick can no longer change the pitch or the aim.
  BeginStep(PitchStep::Pitching);
  // This also settles the values if the button was never pressed. The needle is then at 0, which
  // `Judge` grades as a fail, and the rate is clamped to 0: with a fail zone of 0.2, (0.2 + 0 - 1)
  // / 0.2 is -4.
  pitchGaugeUI->StopSweep();
  gameMgr().gameInterface.OnChoosePitch(pitchPointUI->pitchingPosition(), pitchSelecterUI->selectType(),
                                        pitchGaugeUI->pitchRelease, pitchGaugeUI->pitchValue, pitchGaugeUI->curValue);
}

void MatchPitcherUI::OnBalls() {
  BeginStep(PitchStep::Pitching);
  pitchGaugeUI->SetActive(false);
  gameMgr().gameInterface.OnBallsThrow();
}
