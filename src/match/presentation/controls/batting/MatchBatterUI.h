#pragma once

#include "match/presentation/controls/Joystick_N.h"
#include "match/presentation/controls/PlateControls.h"

class CoachNotice;
class MatchBatterPointUI;
class MatchControlButtonItem;

/// The batter's controls: aim with the stick, or leave the aim to the batter, and swing or hold the bat out for a bunt.
class MatchBatterUI : public PlateControls {
 public:
  NESTED_ENUM(MatchUI, int, Joystick, StrikeZone, ControlButton, BattingPoint, BallPicker, FormShift, SwingTiming, Max)

  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;
  void SetZoneBatting(bool value);

  Ref<MatchBatterPointUI> batterPointUI;
  Ref<MatchControlButtonItem> button_Swing, button_ZoneBatting;

 private:
  bool IsShownIn(StateType state) const override;
  void OnCamChange() override;
  void BindStick();
  void BindBunt(MatchControlButtonItem& button, Match::BuntType side);
  static bool CanSwingIn(StateType state);
  bool CanSwitchAimIn(StateType state) const;

  void OnStickPressed(const Joystick_N::Result& stick);
  void OnStickDragging(const Joystick_N::Result& stick);
  void OnStickReleased();
  void OnPressSwing();
  void OnZoneBattingSet();
  void OnZoneBattingChange();

  /// Tells users who only tap for a bunt that they have to hold the button.
  Ref<CoachNotice> object_Coach;
};
