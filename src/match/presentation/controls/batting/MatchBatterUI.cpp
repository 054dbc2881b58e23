/*
 * Wires the batter's stick and buttons to the aim and to the match. Stick offsets go to
 * batterPointUI, and a swing sends the aim found there to gameInterface. The automatic aim setting
 * decides whether the stick and the aim marker are in use at all. Button visibility comes from the
 * onActive rules bound in Init, while the handlers check the swing and bunt flags again, because
 * those can change within a state.
 */
#include "match/presentation/controls/batting/MatchBatterUI.h"

#include "app/frame/GameSetting.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/controls/MatchControlButtonUI.h"
#include "match/presentation/controls/MatchJoystickUI.h"
#include "match/presentation/controls/MatchStrikeZoneUI.h"
#include "match/presentation/controls/PitchCall.h"
#include "match/presentation/controls/batting/MatchBatterPointUI.h"
#include "match/presentation/notices/CoachNotice.h"

using Match::BuntType;
using Match::HitResult;

TEMPLATE("GamePlay/BatterUI", MatchBatterUI)

void MatchBatterUI::Describe(Fields& f) {
  PlateControls::Describe(f);
  FIELD(object_Coach);
}

void MatchBatterUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  joystickUI = LoadUI<MatchJoystickUI>(Joystick, "JoystickUI");
  strikeZoneUI = LoadUI<MatchStrikeZoneUI>(StrikeZone, "StrikeZoneUI");
  auto buttons = LoadUI<MatchControlButtonUI>(ControlButton, "ControlButtonUI");
  batterPointUI = LoadUI<MatchBatterPointUI>(BattingPoint, "BatterPointUI");
  LoadUI(BallPicker, "BallPickerUI");
  LoadUI(FormShift, "FormShiftUI");
  LoadUI(SwingTiming, "SwingTimingUI");

  // The item numbers must match the order of the buttons in ControlButtonUI: swing, aim switch,
  // left bunt, right bunt.
  button_Swing = buttons->Item(0);
  button_Swing->onPress = {this, &MatchBatterUI::OnPressSwing};
  button_Swing->onActive = CanSwingIn;
  button_ZoneBatting = buttons->Item(1);
  button_ZoneBatting->onClick = {this, &MatchBatterUI::OnZoneBattingSet};
  button_ZoneBatting->onActive = [this](StateType state) { return CanSwitchAimIn(state); };
  button_ZoneBatting->SetLit(gameMgr().isAutoTracking());
  BindBunt(*buttons->Item(2), BuntType::Left);
  BindBunt(*buttons->Item(3), BuntType::Right);
  BindStick();
  // The zone can also be resized by the match itself, apart from the change of screen size that
  // PlateControls watches for.
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnResizeStrikeZone, this, &MatchBatterUI::OnCamChange);
}

void MatchBatterUI::BindStick() {
  joystickUI->isReleaseReset = true;
  // Needs strikeZoneUI to be loaded already, as the stick takes its reach from that sprite.
  joystickUI->sprite_StrikcZone = strikeZoneUI->sprite_StrikeZone;
  joystickUI->onBeginEvent = {this, &MatchBatterUI::OnStickPressed};
  joystickUI->onMoveEvent = {this, &MatchBatterUI::OnStickDragging};
  joystickUI->onEndEvent = [this](const auto&) { OnStickReleased(); };
}

void MatchBatterUI::BindBunt(MatchControlButtonItem& button, BuntType side) {
  button.onActive = [](StateType state) { return CanSwingIn(state) && !gameMgr().isHomerun(); };
  button.onPress = [this, side] {
    // A bunt can no longer be chosen once the swing has been made.
    if (gameMgr().gameInfo.swing.isSwing) return;
    gameMgr().gameInterface.OnPressBunt(side);
    batterPointUI->SetActive(false);
  };
  button.onRelease = [this, side] {
    // The user's finger may stay on the button until the other team bats.
    if (!gameMgr().attackTeam->isControl()) return;
    gameMgr().gameInterface.OnReleaseBunt(side, false);
    batterPointUI->SetActive(gameMgr().GetGameState());
    // The pitch is still on its way and nothing was swung, so the button was let go too early for
    // a bunt.
    if (CanSwingIn(gameMgr().GetGameState()) && !gameMgr().gameInfo.swing.isSwing) object_Coach->Explain();
  };
}

void MatchBatterUI::OnEnter(StateType state) {
  PlateControls::OnEnter(state);
  if (state == StateType::PitchAndSteal) object_Coach->Reset();
}

bool MatchBatterUI::IsShownIn(StateType state) const { return IsPitchState(state) && gameMgr().attackTeam->isMyTeam(); }

// Swinging is possible from the start of the throw until the pitch is over, except when the call
// is already Balls.
bool MatchBatterUI::CanSwingIn(StateType state) {
  return (state == StateType::ThrowStart || state == StateType::Throw) &&
         gameMgr().gameInfo.hitResult != HitResult::Balls;
}

// The switch is withheld during a drag, since changing the mode would take the stick from under
// the finger. While the ball is in flight, and after it, only the home run mode still offers it.
// PitchAndSteal allows it regardless of the stick.
bool MatchBatterUI::CanSwitchAimIn(StateType state) const {
  using enum StateType;
  const Match::GameManager& match = gameMgr();
  bool isAiming = joystickUI->isDraging();
  switch (state) {
    case ThrowWait:
      return !isAiming;
    case ThrowStart:
      return !isAiming && match.gameInfo.hitResult != HitResult::Balls;
    case Throw:
      return !isAiming && match.isHomerun();
    case ThrowEnd:
      return match.isHomerun() && IsBallOrStrike(match.gameInfo.hitResult);
    default:
      return state == PitchAndSteal;
  }
}

void MatchBatterUI::OnCamChange() {
  strikeZoneUI->Refresh();
  // A hidden marker needs no refit here, because entering PitchAndSteal repositions it.
  if (isActive()) batterPointUI->Reposition();
}

void MatchBatterUI::OnStickPressed(const Joystick_N::Result& stick) {
  // Hidden by hand, because onActive is not asked again merely because a drag begins.
  button_ZoneBatting->SetActive(false);
  OnStickDragging(stick);
}

void MatchBatterUI::OnStickDragging(const Joystick_N::Result& stick) { batterPointUI->Refresh(stick.deltaPosition); }

void MatchBatterUI::OnStickReleased() {
  button_ZoneBatting->SetActive(gameMgr().GetGameState());
  joystickUI->MoveStick({0, 0});
  // A disabled stick leaves the aim where it is, so after a swing the marker still shows where the
  // user aimed. Otherwise letting go returns the aim to the middle of the zone.
  if (joystickUI->isEnable()) batterPointUI->Refresh({0, 0});
}

void MatchBatterUI::OnPressSwing() {
  Match::GameManager& match = gameMgr();
  // The batter has already swung, or holds the bat out for a bunt.
  if (match.gameInfo.swing.isSwing || match.gameInfo.swing.isBuntReady) return;
  match.gameInterface.OnLevelHit(batterPointUI->aim());
  // The swing flag is read again after the call, so the stick is locked only if the match accepted
  // the swing.
  joystickUI->SetEnable(!match.gameInfo.swing.isSwing && !match.isAutoTracking());
}

void MatchBatterUI::SetZoneBatting(bool value) {
  // The setting must be stored first, since OnZoneBattingChange reads the mode back through
  // isAutoTracking.
  GameSetting::UpdateSetting(SettingType::PlayOptionAutoTracking, value);
  OnZoneBattingChange();
}

void MatchBatterUI::OnZoneBattingSet() { SetZoneBatting(!gameMgr().isAutoTracking()); }

void MatchBatterUI::OnZoneBattingChange() {
  bool isZoneBatting = gameMgr().isAutoTracking();
  button_ZoneBatting->SetLit(isZoneBatting);
  joystickUI->SetEnable(!isZoneBatting);
  joystickUI->SetActive(!isZoneBatting);
  // Both directions of the switch start from the middle, so an old manual aim does not linger.
  batterPointUI->Refresh({0, 0});
  batterPointUI->SetActive(!isZoneBatting);
}
