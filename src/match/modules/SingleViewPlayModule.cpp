#include "match/modules/SingleViewPlayModule.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "engine/services/Platform.h"
#include "match/core/Team.h"
#include "match/running/AttackAIManager.h"

namespace Match {

void SingleViewPlayModule::Initialize() {
  attackTeam().controlType = defenseTeam().controlType = ControlType::AI;
  TakeOver(PlayType::View);
}

bool SingleViewPlayModule::IsMatchupNews() const {
  constexpr int kLateInning = 8;
  bool isNewPitcher = pitcher().pitcherRec()->GetRecord(PitcherRecord::Type::OpponentBat) == 0;
  int lead = std::abs(gameInfo.homeScore() - gameInfo.awayScore());
  bool isInScoringPosition = runnerMgr().GetRunner(E_PLAYER_POSITION::ePP_RUNNER_2B) ||
                             runnerMgr().GetRunner(E_PLAYER_POSITION::ePP_RUNNER_3B);
  return isNewPitcher || (gameInfo.inning() >= kLateInning && lead <= 1 && isInScoringPosition);
}

void SingleViewPlayModule::OnUpdateBatterAdmission() {
  GoOnAfter(batterAdmissionTime, IsMatchupNews() ? StateType::PlayerStatusView : StateType::PitchAndSteal);
}

void SingleViewPlayModule::OnUpdatePlayerStatusView() {
  // A tap on the batter's entrance leads here at any time.
  int wait = IsMatchupNews() ? GameCommonTBL::GetData(GameCommonData::PVP_Information_Limit_Time) : 0;
  GoOnAfter(wait, StateType::PitchAndSteal);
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
