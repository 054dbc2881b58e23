#include "match/presentation/controls/PlateControls.h"

#include "engine/ui/Screen.h"
#include "match/core/GameManager.h"
#include "match/presentation/controls/MatchJoystickUI.h"

bool PlateControls::IsPitchState(StateType state) const {
  // The controls stay until the next pitch, so that the user can read what was thrown and why they missed it.
  if (state == StateType::TurnEnd) return isActive();
  // A steal takes the camera away from the plate in the moment that the pitch is caught.
  if (state == StateType::ThrowEnd && gameMgr().GetNextGameState() != StateType::None) return false;
  return IsBetween(state, StateType::PitchAndSteal, StateType::ThrowEnd) && state != StateType::Hit;
}

void PlateControls::OnUpdate() {
  if (!joystickUI) return;
  if (std::exchange(screenSize, Screen::size()) != Screen::size()) OnCamChange();
  joystickUI->Refresh();
}
