// The runner's pace, and his own choices between going on and holding.

#include "match/actors/Player.h"
#include "match/core/GameGlobal.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/physics/BallManager.h"
#include "match/physics/GameCamera.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace Running;
using Match::Utility::CalcStatus;
using Match::Utility::GetBasePos;
using enum AIRunnerConstType;

namespace {

/// With less of the way left than this, a runner goes on whatever the throw.
constexpr float kPointOfNoReturn = 0.4f;
constexpr int kLastLeg = 3;

/// Seconds until the fielders could tag a runner at `base`; for ever while nobody is after the ball.
float DefenseTime(int base) {
  float throwTime = DefenseAIUtility::CalcExpectedThrowTime(base);
  return throwTime == -1 ? std::numeric_limits<float>::infinity() : throwTime + DefenseConst_No_TBL::Default_Tag_Timing;
}

bool IsBatterLinkCamera() {
  auto camera = Game().gameCamera.cameraType;
  return camera == CameraType::BatterLinkCamera_R || camera == CameraType::BatterLinkCamera_L;
}

}  // namespace

float PlayerAIAttack::CalcRunnerSpeed(bool bRun, int expectedIndex) const {
  int leg = !bRun ? 0 : std::min(expectedIndex == -1 ? overrunDataIndex : expectedIndex, kLastLeg);
  auto firstLeg = m_Player->isBatter() ? RunnerSpeedRevision1_B : RunnerSpeedRevision1;
  float stat = speedStat() * Tuning(static_cast<AIRunnerConstType>(ToInt(firstLeg) + leg));
  return RunnerRunTimeCorrectionTBL::GetData(TruncToInt(speedStat())) +
         CalcStatus(Tuning(BestBaseRun100MeterTime), Tuning(WorstBaseRun100MeterTime), stat);
}

bool PlayerAIAttack::BeatsThrow(int base, float runTime) const {
  float daring = CalcStatus(Tuning(ADVANCE_Run_Max), Tuning(ADVANCE_Run_Min), speedStat()) +
                 AdvancedRunCorrectionTBL::GetData(TruncToInt(speedStat()));
  return DefenseTime(base) > runTime - daring;
}

bool PlayerAIAttack::IsEnableRunCheck(float fDist) const {
  return isCheckRun && !isBack && !m_Manager->bTagupScene && fDist < Tuning(NextBaseRunJudgment) && isAI();
}

bool PlayerAIAttack::IsEnableRun() {
  int base = targetBase + 1;
  if (base > kHomeBase) return false;
  if (!m_Manager->IsEnableRun2TargetBase(role(), base, /*bFoward*/ true, /*bOverrunCheck*/ true) ||
      !CheckHitBallType2Overrun() || !isEnableOverRun) {
    m_Manager->CheckRunMoveStop(role(), targetBase);
    return false;
  }
  Vec3 corner = GetBasePos(currentBase + 1);
  return BeatsThrow(base, AttackAIManager::GetExpectedRunTime(*this, position(), corner) +
                              AttackAIManager::GetExpectedRunTime(*this, corner, GetBasePos(base), true));
}

bool PlayerAIAttack::IsEnableRunBaseReachChecher() const {
  int base = currentBase + 1;
  return BeatsThrow(base,
                    AttackAIManager::GetExpectedRunTime(*this, GetBasePos(currentBase), GetBasePos(base), true, true));
}

bool PlayerAIAttack::CheckHitBallType2Overrun() const {
  using enum HITBALL_CATCH_TYPE;
  bool twoOuts = Info().outCount == 2;
  auto isStillLoose = [&] { return !m_Manager->isCatch || Game().ballMgr.ballPhysics.IsImpacted(); };
  switch (m_Manager->hitBallType) {
    case EasyOutfieldFly_Short:
    case EasyOutfieldFly_Long:
      return twoOuts;
    case HardOutfieldFly:
      return twoOuts || isStillLoose();
    case HardInfieldFly:
    case HardInfieldGround:
      return isStillLoose();
    case InfieldGroundHit:
    case OutfieldHit_Short:
    case OutfieldHit_Long:
      return true;
    default:
      return false;
  }
}

bool PlayerAIAttack::CheckRunBack2Throw() {
  m_Manager->isCatch = true;
  if (!MayTurnBack()) return false;
  int base = currentBase + 1;
  if (DefenseTime(base) < AttackAIManager::GetExpectedRunTime(*this, position(), GetBasePos(base))) {
    m_Manager->CheckRunMoveStop(role(), currentBase);
    m_Manager->SetBaseRun(role(), currentBase);
  }
  return true;
}

bool PlayerAIAttack::MayTurnBack() const {
  if (runState() == E_RUN_STATE::RunTo1B || targetBase == 1 || isForce || isBaseReach || isSteal || isOut) return false;
  if (!isAI() || m_Manager->bTagupScene || m_Manager->currOutCount == 2) return false;
  // The bunt was laid down to send him over, and he is too far gone to get back.
  if (Info().swing.swingType == SwingType::BuntSwing && role() == ePP_RUNNER_2B && currentBase == startBase)
    return false;
  // With men on the corners and one out he goes home, so that a double play does not end the inning with him on third.
  if (role() == ePP_RUNNER_3B && m_Manager->GetBaseRunnerState() == BaseRunnerState::Base1B3B &&
      m_Manager->currOutCount == 1) {
    return false;
  }
  if (DistanceTo(currentBase + 1) < kPointOfNoReturn * Distance(GetBasePos(currentBase), GetBasePos(currentBase + 1))) {
    return false;
  }
  return Info().outCount != 2 || targetBase != startBase + 1;
}

void PlayerAIAttack::IsCompete(float fThrowTime) {
  isCompete = std::abs(fThrowTime - RemainTime()) <= AttackerConst_No_TBL::g_CompeteTime;
  if (!isCompete || IsBatterLinkCamera()) return;
  if (targetBase == 1) {
    SetReachMotion(Match::Utility::CheckRandomPer100(50) ? ReachType::Base1B_Compete : ReachType::finish_safe);
  }
  SetComepeteCamera();
}

void PlayerAIAttack::SetComepeteCamera() {
  if (IsBatterLinkCamera()) return;
  if (targetBase == kHomeBase) Game().PlayDirection(IngameDirectionType::Contend_home, role());
  if (targetBase == 1) Game().PlayDirection(IngameDirectionType::Contend_base1);
}

bool PlayerAIAttack::IsEnableOverRun() const { return DistanceTo(currentBase + 1) < Tuning(Advance_Input_Length); }
bool PlayerAIAttack::IsEnableReturnRun() const { return DistanceTo(currentBase + 1) > Tuning(Return_Input_Length); }
