#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class MatchJoystickUI;
class MatchStrikeZoneUI;

/// What the batter's and the pitcher's controls share: a stick, and a strike zone that follows the camera.
class PlateControls : public PlayScreenHost {
 public:
  using PlayScreenHost::OnUpdate;

  Ref<MatchJoystickUI> joystickUI;

 protected:
  /// From the choice of a pitch to its call, unless it is hit.
  bool IsPitchState(StateType state) const;
  void OnUpdate() override;
  /// Puts all that lies over the strike zone in its place again.
  virtual void OnCamChange() = 0;

  Ref<MatchStrikeZoneUI> strikeZoneUI;

 private:
  Vec2 screenSize{0};
};
