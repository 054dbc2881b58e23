#include "modes/homerun/match/HRModeScreen.h"

#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/homerun/HRDerby.h"

using namespace Match;

const HRModeInfo& HRModeScreen::hrInfo() { return Instance::dataMgr->hrDerby->hrInfo; }

const HRDerbyPlayerEx& HRModeScreen::userPlayer() {
  return *Instance::dataMgr->hrDerby->GetPlayerRound()->GetUserPlayer();
}

bool HRModeScreen::IsAtBat(StateType state) {
  return state == StateType::PitcherAdmission || IsBetween(state, StateType::PitchAndSteal, StateType::TurnEnd);
}

bool HRModeScreen::IsShownIn(StateType state) const {
  return IsAtBat(state) && !(state == StateType::Hit && gameMgr().gameInfo.hitResult == HitResult::Homerun);
}
