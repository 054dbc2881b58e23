// May he run, may he tag up, will he beat the throw, is the play over?

#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/StatCurves.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace Running;
using Match::Utility::CalcStatus;
using Match::Utility::GetBasePos;
using enum AIRunnerConstType;

namespace {

/// Both make for the same base, from either side of it.
bool MeetAtBase(const PlayerAIAttack& behind, const PlayerAIAttack& ahead) {
  return std::ranges::any_of(std::array{2, 3}, [&](int base) {
    return behind.runState() == RunTo(base) && ahead.runState() == ReturnTo(base);
  });
}

bool IsAtRest(const PlayerAIAttack& runner) {
  using enum E_RUN_STATE;
  return runner.isOut ||
         Contains(std::array{OnBase1B, OnBase2B, OnBase3B, OnBatterBox, OnBaseH, None}, runner.runState());
}

}  // namespace

bool AttackAIManager::IsEnableRun2TargetBase(Role role, int nTargetBase, bool bFoward, bool bOverrunCheck) {
  auto runner = GetRunner(role);
  if (!runner) return true;
  if (runner->targetBase == nTargetBase || (role == ePP_BATTER && runner->isJudgeResultWait)) return false;
  return bFoward ? CanAdvance(*runner, nTargetBase, bOverrunCheck) : CanReturn(*runner, nTargetBase);
}

bool AttackAIManager::CanAdvance(PlayerAIAttack& runner, int base, bool bOverrunCheck) {
  if (runner.isCatchRunHold || runner.bStealDelay || !runner.isEnableRun || Info().isFoul) return false;
  if (auto ahead = _FindTargetRunner(runner.role(), true)) {
    if (Role bound = GetRunnerAheadToBase(base); bound != ePP_NONE && bound != runner.role()) {
      auto other = GetRunner(bound);
      if (!other) return false;
      if (other->targetBase == base) return bOverrunCheck && other->IsEnableRun();
    }
    if (base >= 1 && base < kHomeBase && ahead->runState() == OnBase(base))
      return runner.role() == ePP_BATTER && base == 1;
    if (MeetAtBase(runner, *ahead)) return false;
  }
  runner.isMustReturnBase = false;
  return true;
}

bool AttackAIManager::CanReturn(const PlayerAIAttack& runner, int base) const {
  if (runner.isSteal || runner.mustBase != -1) return false;
  if (!runner.isMustReturnBase) {
    if (runner.isForce) return false;
    Role bound = GetRunnerAheadToBase(base);
    bool isFree =
        bound == ePP_BATTER ? batter() && batter()->isJudgeResultWait : bound == ePP_NONE || bound == runner.role();
    if (!isFree) return false;
  }
  auto behind = _FindTargetRunner(runner.role(), false);
  if (!behind || behind->isOut) return true;
  return behind->runState() != runner.runState() && behind->runState() != OnBase(runner.currentBase) &&
         std::min(behind->currentBase, behind->targetBase) != runner.currentBase && !MeetAtBase(*behind, runner);
}

bool AttackAIManager::IsBaseTaken(Role role, int base) const {
  return base < kHomeBase && std::ranges::any_of(m_PlayerRunner, [&](auto& other) {
           return other && other->role() > role && !other->isOut &&
                  std::max(other->targetBase, other->nextBase) == base;
         });
}

bool AttackAIManager::IsEnableTagUpPlay(const PlayerAIAttack& ai, HITBALL_CATCH_TYPE catchType, bool bCheckNext,
                                        bool hitball) const {
  bool decidesHere = Game().isNetworkGame() ? hitball || (ai.isAI() && !ai.isHalfWay) : ai.isAI();
  bool isDeep =
      catchType == HITBALL_CATCH_TYPE::EasyOutfieldFly_Long || catchType == HITBALL_CATCH_TYPE::HardOutfieldFly;
  if (!decidesHere || Info().isFoul || !isDeep || !(ai.isBaseReach || bCheckNext)) return false;

  if (ai.role() == ePP_RUNNER_2B) {
    auto third = GetRunner(ePP_RUNNER_3B);
    bool isWayClear =
        !third || third->targetBase == kHomeBase || IsEnableTagUpPlay(*third, catchType, hitball, hitball);
    if (!isWayClear) return false;
  } else if (ai.role() != ePP_RUNNER_3B) {
    return false;
  }
  BallManager& ball = Game().ballMgr;
  Vec3 catchPoint =
      hitball ? ball.ballPhysics.GetPosition(Game().defenseAIMgr.play().CatchTargetTime) : ball.GetBallPos();
  float range =
      CalcStatus(Tuning(BestNextBaseRunJudgmentRange), Tuning(WorstNextBaseRunJudgmentRange), ai.speedStat()) +
      NextBaseRunJRCorrectionTBL::GetData(TruncToInt(ai.speedStat())) +
      Tuning(ai.role() == ePP_RUNNER_3B ? TAGUP_3_H_OFFSET : TAGUP_2_3_OFFSET);
  return Distance(catchPoint, GetBasePos(ai.currentBase + 1)) > range;
}

bool AttackAIManager::IsEnableInFieldGroundBallRun(int nBase, const PlayerAIAttack& ai, bool bDefError) const {
  DefenseAIManager& fielders = Game().defenseAIMgr;
  float ballArrives = fielders.GetExpectedThrowTime(nBase, false);
  // Whoever is not forced has to be tagged as well.
  float outTime = ballArrives + (ai.isForce ? 0 : DefenseConst_No_TBL::Default_Tag_Timing);
  float runnerArrives =
      fielders.clock().CurTime + GetExpectedRunTime(ai, ai.position(), GetBasePos(ai.currentBase + 1));
  if (ballArrives != -1 && !(runnerArrives < outTime)) return false;
  if (bDefError) return true;
  return Random::Float(0, 100) < CalcStatus(Tuning(Non_Force_Run_Max), Tuning(Non_Force_Run_Min), ai.speedStat()) +
                                     NonForceRunCorrectionTBL::GetData(TruncToInt(ai.speedStat()));
}

bool AttackAIManager::IsEnableFowardRun(bool bHit, const PlayerAIAttack& ai) const {
  if (!ai.isAI()) return false;
  if (bHit && Info().swing.swingType == SwingType::BuntSwing) return true;
  if (ai.role() == ePP_RUNNER_2B) {
    auto third = GetRunner(ePP_RUNNER_3B);
    if (bHit && third && third->runState() != E_RUN_STATE::RunToH) return false;
    return IsEnableInFieldGroundBallRun(3, ai, !bHit);
  }
  if (ai.role() != ePP_RUNNER_3B) return false;
  if (bHit && GetBaseRunnerState() == BaseRunnerState::Base1B3B && Info().outCount >= 1) return true;
  return IsEnableInFieldGroundBallRun(kHomeBase, ai, !bHit);
}

float AttackAIManager::GetExpectedRunTime(const PlayerAIAttack& ai, Vec3 startPos, Vec3 endPos, bool nextBase,
                                          bool basereach) {
  int leg = ai.overrunDataIndex + (nextBase && !basereach ? 1 : 0);
  return ai.CalcRunnerSpeed(nextBase, leg) * Distance(startPos, endPos) / 100 +
         (nextBase ? Tuning(USE_OVERRUN_PATH_OFFSET) : 0);
}

bool AttackAIManager::IsEnableTurnEnd() const {
  if (Info().hitResult == Match::HitResult::Foul || Info().hitResult == Match::HitResult::BuntOut) return true;
  return std::ranges::all_of(m_PlayerRunner,
                             [](auto& runner) { return !runner || (!runner->bStealDelay && IsAtRest(*runner)); });
}
