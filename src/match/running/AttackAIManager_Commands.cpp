// The orders by which the manager, the fielders, the user and the opponent's phone move a runner.

#include "match/actors/AnimatorNames.h"
#include "match/core/Utility.h"
#include "match/live/MatchProtocol.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

using namespace Running;

AttackAIManager::Heading AttackAIManager::_CheckRunDir(const PlayerAIAttack& runner, int nTargetBase) {
  const RunningPlay& play = runner.play();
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
      bool turns = nTargetBase < play.targetBase && nTargetBase <= play.currentBase;
      return {.forward = !turns, .turn = turns};
    }
    default: {
      bool turns = std::max(nTargetBase, play.startBase) != play.targetBase;
      return {.forward = turns, .turn = turns};
    }
  }
}

bool AttackAIManager::IsEnableRun2TargetBase(Role role, int nTargetBase, bool bFoward, bool bOverrunCheck) {
  auto runner = GetRunner(role);
  if (!runner) return true;
  if (!CanRunTo(*runner, nTargetBase, bFoward, bOverrunCheck)) return false;
  if (bFoward) runner->SetMustReturn(false);
  return true;
}

void AttackAIManager::SetBaseRun(Role eType, int nTargetBase, Start start) {
  auto runner = GetRunner(eType);
  if (!runner || runner->play().currentBase == kHomeBase) return;
  const RunningPlay& play = runner->play();
  if (nTargetBase == -1) nTargetBase = std::max(play.startBase, play.currentBase);
  if (nTargetBase == play.targetBase && !play.isHalfWay) return;
  Heading heading = _CheckRunDir(*runner, nTargetBase);
  if (!heading.forward && !CanRunTo(*runner, play.currentBase, /*bFoward*/ false, /*bOverrunCheck*/ false)) return;

  runner->SetRunDirection(heading.forward);
  runner->SetTargetBase(nTargetBase, false);
  if (heading.forward && start == Start::Now) runner->SetActionStatus(AttackStatus::run);
  if (heading.turn) TurnAround(*runner);
}

void AttackAIManager::SetBaseRun_Network(Role eType, int nTargetBase) {
  auto runner = GetRunner(eType);
  if (!runner) return;
  bool turns = _CheckRunDir(*runner, nTargetBase).turn;
  bool isAdvancing = runner->play().currentBase < nTargetBase;
  // The opponent's phone only sends him on once he need not touch his own base any more.
  if (isAdvancing) runner->SetMustReturn(false);
  runner->SetHalfWay(false);
  runner->SetRunDirection(isAdvancing);
  runner->SetTargetBase(nTargetBase, false);
  if (turns) {
    TurnAround(*runner);
  } else {
    runner->SetActionStatus(AttackStatus::run);
  }
}

void AttackAIManager::TurnAround(PlayerAIAttack& runner) {
  SetAheadBase(runner.role(), runner.play().targetBase);
  SetChangeToBase(runner.role(), !runner.play().isBack, runner.play().targetBase);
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
    if (runner->isRemote()) return;  // The phone that leads him may already have sent him on.
    if (!CheckStealStop(role, true)) return;
    if (runner->play().isHalfWay) return runner->SetActionStatus(AttackStatus::returnbase);
    if (eType == role || eType == ePP_RUNNER_TOTAL) SetBaseRun(role, runner->play().startBase);
  }
}

void AttackAIManager::SetReturnRunner(bool bReturnStartBase, bool bTagUp) {
  for (Role role : Match::kRunnerRoles) SetReturnRunner(role, bReturnStartBase, bTagUp);
}

void AttackAIManager::SetReturnRunner(Role ePosition, bool bReturnStartBase, bool bTagUp) {
  auto runner = GetRunner(ePosition);
  if (!runner || ePosition == ePP_BATTER) return;
  runner->SetMustReturn(bReturnStartBase, bTagupScene && bTagUp);
  if (CheckStealStop(ePosition, bReturnStartBase)) SetRunnerActionState(ePosition, AttackStatus::returnbase, false);
  runner->SetCatchRunHold(true);
}

void AttackAIManager::SetHalfWay(Role eType) { SetRunnerActionState(eType, AttackStatus::halfway, true); }

bool AttackAIManager::CheckStealStop(Role eType, bool bReturnBase) {
  auto runner = GetRunner(eType);
  if (!runner || eType == ePP_BATTER || !runner->GetFlag(E_PARAMETER_ATTACKER::bSteal)) return true;
  ResetAheadBase(eType);
  if (runner->CallOffSteal()) return true;

  int base = runner->play().startBase;
  runner->SetFlag(E_PARAMETER_ATTACKER::bMoveCast, false);
  StealOrder(base) = false;
  if (bReturnBase) {
    SetBaseRun(eType, runner->play().currentBase);
  } else {
    runner->SetPlayerLookAt(Match::Utility::GetBasePos(base + 1));
    runner->SetActionStatus(AttackStatus::moveStop);
  }
  return false;
}

bool AttackAIManager::CheckRunMoveStop(Role ePosition, int nTargetBase) {
  auto behind = _FindTargetRunner(ePosition, false);
  if (!behind || behind->isRemote() || behind->play().targetBase != nTargetBase || nTargetBase == 1 ||
      behind->play().isForce || behind->runState() == E_RUN_STATE::RunTo1B) {
    return false;
  }
  CheckRunMoveStop(behind->role(), nTargetBase - 1);
  SetBaseRun(behind->role(), behind->play().currentBase);
  return true;
}

void AttackAIManager::SetLimitBaseRun(Role playerRole, int nBase) {
  if (Match::Instance::gameMode() == Match::GameMode::Versus) return;
  for (auto& runner : m_PlayerRunner) {
    if (!runner) continue;
    if (runner->role() != playerRole) {
      runner->AllowRun();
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
    if (bEnable && runner->play().isSteal) return runner->SetReachMotion(ReachType::overrun_return2);
    runner->SetOverrunPath(bEnable);
  }
}

void AttackAIManager::CheckRunBack2Throw() {
  // A runner can only go back after the one behind him has done so. Therefore it takes three rounds until a decision
  // has reached the lead runner.
  isCatch = true;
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
