// From one base to the next: starting, running, arriving, and turning round.

#include "match/actors/AnimatorNames.h"
#include "match/actors/Player.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace AttackerConst_No_TBL;
using namespace Running;
using Match::HitResult;
using Match::Utility::GetBasePos;
using enum E_PARAMETER_ATTACKER;

namespace {

E_RUN_STATE LeavingState(E_RUN_STATE state, bool isBack) {
  if (state == E_RUN_STATE::OnBatterBox) return E_RUN_STATE::RunTo1B;
  for (int base = 1; base < kHomeBase; ++base) {
    if (state == OnBase(base)) return isBack ? ReturnTo(base) : RunTo(base + 1);
  }
  return state;
}

E_RUN_STATE ReversedState(E_RUN_STATE state) {
  for (int base = 1; base < kHomeBase; ++base) {
    if (state == RunTo(base + 1)) return ReturnTo(base);
    if (state == ReturnTo(base)) return RunTo(base + 1);
  }
  return state;
}

bool IsBaseHit(HITBALL_CATCH_TYPE type) {
  using enum HITBALL_CATCH_TYPE;
  return type == InfieldGroundHit || type == OutfieldHit_Short || type == OutfieldHit_Long;
}

}  // namespace

void PlayerAIAttack::EnterRun() {
  m_Manager->CheckForcePlayerInPlay(role(), false);
  bool isStealStart = !isBack && m_Manager->scene().bStealScene && MarkSteal();
  if (!isBack && m_Manager->scene().bTagupScene && targetBase != 1) isForce = false;
  WatchBall(!m_Manager->scene().bStealScene && !m_Manager->scene().bTagupScene);
  SetFlag(bMoveComplete, false);
  if (isOut) return;

  // The motion of arriving may have carried him past his base, so he sets off from where his feet are. But a stealing
  // runner sets off from the end of his lead, even if his feet have not got there yet.
  if (!GetFlag(bSteal)) m_Player->RepositionFootStep(false);
  isBaseReach = isCompeteShown = false;
  m_Manager->SetOnBaseRunner(startBase, role(), isJudgeResultWait, false);
  bool isCastStart = IsUseCastMotion();
  Fire(isCastStart ? tRunCastMove : tMove);

  int legBase = isBack ? currentBase : currentBase + 1;
  if (!isSteal || isStealStart) m_Manager->SetChangeToBase(role(), !isBack, legBase);
  m_Player->goalPos = GetBasePos(legBase);
  m_Manager->SetAheadBase(role(), legBase);
  speed = CalcRunnerSpeed(true);
  SetPlayerRunState(LeavingState(runState(), isBack));

  if (isSteal) isOverrunMove = false;
  ChooseArrival();
  if (isOverrunMove) {
    SetOverrunMove();
  } else {
    SetLinearMove(position(), m_Player->goalPos, isCastStart);
  }
  m_Timer.SetActive(true);
}

bool PlayerAIAttack::MarkSteal() {
  int ownBase = SlotOf(role()).value_or(0);
  if (ownBase > 0 && targetBase > ownBase + 1) return false;
  isSteal = true;
  isForce = false;
  mustBase = -1;
  return ownBase > 0 && targetBase == ownBase + 1 && !std::exchange(StealOrder(ownBase), true);
}

void PlayerAIAttack::ChooseArrival() {
  using enum ReachType;
  if (isBack) return CheckBaseReachMotionDist();
  if (isSteal) return SetReachMotion(StealSlide());
  if (targetBase == kHomeBase) return SetReachMotion(fullRun_HB);
  if (targetBase == 1) {
    // On a single to the outfield the batter rounds first base; he only runs straight through it if the play is close.
    bool isClean = m_Manager->scene().hitBallType == HITBALL_CATCH_TYPE::OutfieldHit_Short;
    return SetReachMotion(isOverrunMove ? breakRun : isClean ? fullRun_HB : finish_safe_normal);
  }
  SetReachMotion(isOverrunMove ? baseIn_normal : overrun_return2);
}

void PlayerAIAttack::UpdateRun() {
  if (isMoveOver()) {
    if (!isEndMotion) UpdateLinearMove();
    if (overrunCnt < 1 && !GetFlag(bMoveComplete)) CompleteMove();
    return SetActionStatus(AttackStatus::reach);
  }
  if (!isEndMotion) {
    if (isOverrunMove && !isIgnoreOverrunMove && stOverrun) {
      UpdateOverrunMove();
    } else {
      UpdateLinearMove();
    }
    if (IsEnableRunCheck(DistanceTo(currentBase + 1))) {
      isCheckRun = false;
      if (WantsNextBase()) {
        GoOneBaseFarther();
        isOverrunMove = true;
      }
    }
    PrepareArrival();
  }
  if (isCompete && !isCompeteShown && DistanceTo(targetBase) < g_CompeteCameraMinDistance) {
    isCompeteShown = true;
    SetComepeteCamera();
  }
}

bool PlayerAIAttack::WantsNextBase() {
  if (isOut) return false;
  if (!GetFlag(bSteal)) return IsEnableRun();
  // A stealing runner left with the pitch, so on any base hit he can try for one more base.
  if (targetBase == kHomeBase || !IsBaseHit(Game().defenseAIMgr.play().HitBallCatchType) ||
      !m_Manager->IsEnableRun2TargetBase(role(), targetBase + 1, /*bFoward*/ true, /*bOverrunCheck*/ true)) {
    return false;
  }
  SetFlag(bSteal, false);
  return true;
}

bool PlayerAIAttack::IsEnableRun() {
  if (targetBase == kHomeBase) return false;
  ExtraBase judged = JudgeExtraBase();
  if (judged == ExtraBase::Barred) {
    m_Manager->CheckRunMoveStop(role(), targetBase);
  } else {
    isMustReturnBase = false;
  }
  return judged == ExtraBase::Open;
}

bool PlayerAIAttack::CheckRunBack2Throw() {
  if (!MayTurnBack()) return false;
  if (WouldBeThrownOut()) {
    m_Manager->CheckRunMoveStop(role(), currentBase);
    m_Manager->SetBaseRun(role(), currentBase);
  }
  return true;
}

void PlayerAIAttack::PrepareArrival() {
  float distance = DistanceTo(targetBase);
  if (!isBack && targetBase != 1 && distance <= g_fBaseReachMotionCheckDist && !checkreachDist && !GetFlag(bSteal)) {
    checkreachDist = true;
    CheckReachMotionDist2Run();
  }
  if (distance > motionFadeDist) return;
  if (overrunCnt < 1) {
    CompleteMove();
  } else {
    isOverrunMove = true;
  }
}

void PlayerAIAttack::EnterReach() {
  if (Info().hitResult == HitResult::HitByPitch) return;
  if (Info().hitResult == HitResult::Balls && isForce) return Play("R_REACH.STAND_REACH_2B3B_1_END");

  PlayArrival();
  for (auto flag : {bSteal, bStealReady, bMoveCast}) SetFlag(flag, false);
  mustBase = -1;
  motionFadeDist = 0;
  isBaseReach = true;
  isIgnoreOverrunMove = checkreachDist = isSteal = false;
  if (!isLimitRun) AllowRun();
  --overrunCnt;

  if (!isBack) currentBase = std::min(currentBase + 1, kHomeBase);
  m_Manager->SetOnBaseRunner(currentBase, role(), isJudgeResultWait, true);
  if (currentBase == kHomeBase) SetPlayerRunState(E_RUN_STATE::OnBaseH);
  CheckOnBaseReach();
  if (!GoOnFromBase()) StopOnBase();
}

void PlayerAIAttack::PlayArrival() {
  if (!isBack && motionFadeDist == 0) {
    Play(currentBase == 0   ? "R_REACH.STAND_REACH_2B3B_2"
         : currentBase == 3 ? "R_REACH.STAND_REACH_HB"
                            : "R_REACH.STAND_REACH_2B3B_1_END");
  } else if (targetBase == currentBase + 1 && !GetFlag(bMoveComplete)) {
    Play(targetBase == kHomeBase ? "R_REACH.STAND_REACH_HB"
         : targetBase != 1       ? "R_REACH.STAND_REACH_2B3B_1_END"
         : isOverrunMove         ? "R_REACH.1B_SAFE_LONG"
                                 : "R_REACH.1B_SAFE_SHORT");
  }
}

bool PlayerAIAttack::GoOnFromBase() {
  if (currentBase >= nextBase) return false;
  isEnableOverRun = true;
  // A runner whom the computer controls decides again whether to go on; in a match between two phones, only if he
  // belongs to the home team.
  bool thinksTwice = isAI() && (!Game().isNetworkGame() || m_Player->isHomeTeam);
  auto ahead = m_Manager->GetRunner(m_Manager->GetRunnerAheadToBase(nextBase));
  // A runner ahead who has to go back is in the way, unless the user has ordered him to run on afterwards.
  bool isBlocked = (ahead && ahead->play().isBack && (isAI() || ahead->play().nextBase <= nextBase)) ||
                   m_Manager->IsBaseTaken(role(), currentBase + 1);
  // A man ahead does not stop a runner whom the opponent's phone leads: that phone has checked the way, and its order
  // for the man ahead may still be on its way here.
  if (isOut || (isBack && !FollowsOrder(nextBase)) || (thinksTwice && !IsEnableRunBaseReachChecher()) ||
      (isBlocked && !isRemote())) {
    SetNumber(nReachType, ToInt(ReachType::breakRun));
    CompleteMove();
    return false;
  }
  if (isBack) {
    // He has touched the base that he had to return to, and turns round.
    isMustReturnBase = false;
    m_Manager->SetBaseRun(role(), nextBase);
    return true;
  }
  targetBase = nextBase;
  SetPlayerRunState(Match::Utility::GetNextRunState(runState(), false));
  if (!isJudgeResultWait) isForce = false;
  isOverrunMove = true;
  ++overrunDataIndex;
  m_Manager->SetChangeToBase(role(), true, targetBase);
  SetActionStatus(AttackStatus::run);
  return true;
}

void PlayerAIAttack::StopOnBase() {
  ClearOverrunPath();
  bool isAwarded = Info().hitResult == HitResult::GroundDouble;
  targetBase = nextBase = isAwarded ? std::min(startBase + 2, kHomeBase) : currentBase;
  SetPlayerRunState(OnBase(targetBase));
  if (targetBase == kHomeBase) IsSuccessScore();
  if (currentBase < kHomeBase && !isOut) m_Manager->CheckRunMoveStop(role(), currentBase);
  if (currentBase >= 3 && reachType() == ReachType::fullRun_HB) Play("R_REACH.STAND_REACH_HB");
}

void PlayerAIAttack::SetTurn() {
  ClearOverrunPath();
  overrunCnt = 0;
  motionFadeDist = 0;
  isBaseReach = false;
  SetTargetBase(isBack ? currentBase : currentBase + 1, false);
  SetPlayerRunState(ReversedState(runState()));
  SetNumber(nReachType, ToInt(ReachType::none));
  Fire(tTurn);
}

void PlayerAIAttack::EnterSteal() {
  m_Manager->SetBaseRun(role(), startBase + 1);
  SetReachMotion(StealSlide());
}
