// The orders by which the manager, the fielders, the user and the opponent's phone move a runner.

#include "match/actors/AnimatorNames.h"
#include "match/core/Utility.h"
#include "match/live/MatchProtocol.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace Running;

AttackAIManager::Heading AttackAIManager::_CheckRunDir(PlayerAIAttack& runner, int nTargetBase) {
  using enum E_RUN_STATE;
  switch (runner.runState()) {
    case OnBase1B:
    case OnBase2B:
    case OnBase3B:
      return {.forward = true, .turn = false};
    case RunTo1B:
    case RunTo2B:
    case RunTo3B:
    case RunToH:
    case OnBatterBox: {
      bool turns = nTargetBase < runner.targetBase && nTargetBase <= runner.currentBase;
      return {.forward = !turns, .turn = turns};
    }
    default: {
      if (nTargetBase < runner.startBase) runner.isEnableRun = false;
      bool turns = std::max(nTargetBase, runner.startBase) != runner.targetBase;
      return {.forward = turns, .turn = turns};
    }
  }
}

void AttackAIManager::SetBaseRun(Role eType, int nTargetBase, Start start) {
  auto runner = GetRunner(eType);
  if (!runner || runner->currentBase == kHomeBase) return;
  if (nTargetBase == -1) nTargetBase = std::max(runner->startBase, runner->currentBase);
  if (nTargetBase == runner->targetBase && !runner->isHalfWay) return;
  Heading heading = _CheckRunDir(*runner, nTargetBase);
  if (!heading.forward &&
      !IsEnableRun2TargetBase(eType, runner->currentBase, /*bFoward*/ false, /*bOverrunCheck*/ false))
    return;

  runner->SetRunDirection(heading.forward);
  runner->SetTargetBase(nTargetBase, false);
  if (!heading.forward) {
    runner->overrunCnt = 0;
  } else if (start == Start::Now) {
    runner->SetActionStatus(AttackStatus::run);
  }
  if (heading.turn) TurnAround(*runner);
}

void AttackAIManager::SetBaseRun_Network(Role eType, int nTargetBase) {
  auto runner = GetRunner(eType);
  if (!runner) return;
  bool turns = _CheckRunDir(*runner, nTargetBase).turn;
  runner->SetRunDirection(runner->currentBase < nTargetBase);
  runner->SetTargetBase(nTargetBase, false);
  if (turns) {
    TurnAround(*runner);
  } else {
    runner->SetActionStatus(AttackStatus::run);
  }
}

void AttackAIManager::TurnAround(PlayerAIAttack& runner) {
  SetAheadBase(runner.role(), runner.targetBase);
  SetChangeToBase(runner.role(), !runner.isBack, runner.targetBase);
  runner.SetActionStatus(AttackStatus::turn, true);
}

void AttackAIManager::SetChangeToBase(Role ePosition, bool bFoward, int nTargetBase) {
  bool isInfieldBase = nTargetBase >= 1 && nTargetBase < kHomeBase;
  auto state = !isInfieldBase ? E_RUN_STATE::RunToH : bFoward ? RunTo(nTargetBase) : ReturnTo(nTargetBase);
  Match::Instance::matchProtocol->OnSend_N_MATCH_ATTACKER_CHANGE_TOBASE(ePosition, state);
}

void AttackAIManager::SetMoveBase(int nAddBase) {
  if (nAddBase == -1) {
    for (int base = 1; base < kHomeBase; ++base) SetBaseRun(RoleAt(base), base);
    return;
  }
  for (int base = 3; base >= 1; --base) SetBaseRun(RoleAt(base), std::min(base + std::max(nAddBase, 1), kHomeBase));
}

void AttackAIManager::SetReturnBase(Role eType) {
  if (Info().outCount == 2) return;
  for (auto& runner : LeadRunnersFirst()) {
    Role role = runner->role();
    if (!CheckStealStop(role, true)) return;
    if (runner->isHalfWay) return runner->SetActionStatus(AttackStatus::returnbase);
    if (eType == role || eType == ePP_RUNNER_TOTAL) SetBaseRun(role, runner->startBase);
  }
}

void AttackAIManager::SetReturnRunner(bool bReturnStartBase, bool bTagUp) {
  for (Role role : Match::kRunnerRoles) SetReturnRunner(role, bReturnStartBase, bTagUp);
}

void AttackAIManager::SetReturnRunner(Role ePosition, bool bReturnStartBase, bool bTagUp) {
  auto runner = GetRunner(ePosition);
  if (!runner || ePosition == ePP_BATTER) return;
  runner->isTagUpReady = bTagupScene && bTagUp;
  runner->isMustReturnBase = bReturnStartBase;
  if (CheckStealStop(ePosition, bReturnStartBase)) SetRunnerActionState(ePosition, AttackStatus::returnbase, false);
  runner->isCatchRunHold = true;
  runner->WatchBall(true);
}

void AttackAIManager::SetHalfWay(Role eType) { SetRunnerActionState(eType, AttackStatus::halfway, true); }

bool AttackAIManager::CheckStealStop(Role eType, bool bReturnBase) {
  auto runner = GetRunner(eType);
  if (!runner || eType == ePP_BATTER || !runner->GetFlag(E_PARAMETER_ATTACKER::bSteal)) return true;
  ResetAheadBase(eType);
  if (std::exchange(runner->bStealDelay, false)) return true;

  runner->isSteal = false;
  runner->SetFlag(E_PARAMETER_ATTACKER::bMoveCast, false);
  StealOrder(runner->startBase) = false;
  if (bReturnBase) {
    SetBaseRun(eType, runner->currentBase);
  } else {
    runner->SetPlayerLookAt(Match::Utility::GetBasePos(runner->startBase + 1));
    runner->SetActionStatus(AttackStatus::moveStop);
  }
  return false;
}

bool AttackAIManager::CheckRunMoveStop(Role ePosition, int nTargetBase) {
  auto behind = _FindTargetRunner(ePosition, false);
  if (!behind || behind->targetBase != nTargetBase || behind->targetBase == 1 || behind->isForce ||
      behind->runState() == E_RUN_STATE::RunTo1B) {
    return false;
  }
  CheckRunMoveStop(behind->role(), nTargetBase - 1);
  SetBaseRun(behind->role(), behind->currentBase);
  return true;
}

void AttackAIManager::SetLimitBaseRun(Role playerRole, int nBase) {
  if (Match::Instance::gameMode() == Match::GameMode::Versus) return;
  for (auto& runner : m_PlayerRunner) {
    if (!runner) continue;
    if (runner->role() != playerRole) {
      runner->isEnableOverRun = runner->isEnableRun = true;
      continue;
    }
    runner->EndBaseRun(nBase, false);
    SetAheadBase(playerRole, nBase);
    CheckRunMoveStop(playerRole, nBase);
  }
}

void AttackAIManager::SetOverrunPathMove(bool bEnable, Role eTarget) {
  for (auto& runner : m_PlayerRunner) {
    if (!runner || (eTarget != ePP_NONE && eTarget != runner->role())) continue;
    if (bEnable && runner->isSteal) {
      runner->isCheckRun = true;
      return runner->SetReachMotion(ReachType::overrun_return2);
    }
    runner->isOverrunMove = bEnable;
  }
}

void AttackAIManager::CheckRunBack2Throw() {
  // A runner can only go back once the man behind him has, so a decision needs three rounds to reach the lead runner.
  for (int round = 0; round < 3; ++round) {
    for (auto& runner : m_PlayerRunner) {
      if (runner) runner->CheckRunBack2Throw();
    }
  }
}

void AttackAIManager::SetRunnerActionState(Role role, AttackStatus status, bool forward, bool bIncludeBatter) {
  for (auto& runner : LeadRunnersFirst(bIncludeBatter || role == ePP_BATTER)) {
    if (role != ePP_RUNNER_TOTAL && role != runner->role()) continue;
    runner->SetRunDirection(forward);
    runner->SetActionStatus(status);
  }
}
