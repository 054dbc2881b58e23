#include "match/presentation/controls/PlateControls.h"

#include "engine/ui/Screen.h"
#include "match/presentation/controls/MatchJoystickUI.h"

bool PlateControls::IsPitchState(StateType state) {
  return IsBetween(state, StateType::PitchAndSteal, StateType::ThrowEnd) && state != StateType::Hit;
}

void PlateControls::OnUpdate() {
  if (!joystickUI) return;
  if (std::exchange(screenSize, Screen::size()) != Screen::size()) OnCamChange();
  joystickUI->Refresh();
}
