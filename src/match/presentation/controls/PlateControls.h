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
  /// True from the choice of a pitch until the choice of the next one. But if the ball is hit or a steal is shown, it
  /// is false from then on.
  bool IsPitchState(StateType state) const;
  void OnUpdate() override;
  /// Called when the camera has changed: moves everything that lies over the strike zone back into place.
  virtual void OnCamChange() = 0;

  Ref<MatchStrikeZoneUI> strikeZoneUI;

 private:
  Vec2 screenSize{0};
};
