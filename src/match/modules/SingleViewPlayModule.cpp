#include "match/modules/SingleViewPlayModule.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "engine/services/Platform.h"
#include "match/core/Team.h"

namespace Match {

bool SingleViewPlayModule::Initialize() {
  attackTeam().controlType = defenseTeam().controlType = ControlType::AI;
  TakeOver(PlayType::View);
  return true;
}

void SingleViewPlayModule::OnUpdatePlayerStatusView() {
  GoOnAfter(GameCommonTBL::GetData(GameCommonData::PVP_Information_Limit_Time), StateType::PitchAndSteal);
}

void SingleViewPlayModule::OnUpdatePitchAndSteal() {
  if (!IsTimeUp(0)) return;
  gameMgr.PickAIPitch();
  gameMgr.SetGameState(StateType::ThrowWait);
}

void SingleViewPlayModule::OnUpdateThrowWait() {
  // In seconds, for the eye alone: the ball has yet to come back to the pitcher, and he looks in for the sign.
  constexpr float kGetsSet = 0.9f;
  if (HasWaited(kGetsSet) || !Platform::Inst().hasWindow()) SinglePlayModule::OnUpdateThrowWait();
}

}  // namespace Match
