#include "match/modules/SingleViewPlayModule.h"

#include "app/tables/constants/GameCommonTBL.h"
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
  gameInfo.pitchID = pitcher().playerStatus->GetRandomPitchID();
  gameMgr.OnSelectPitchType();
  gameMgr.SetGameState(StateType::ThrowWait);
}

}  // namespace Match
