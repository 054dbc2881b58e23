// The pitcher's motions. His delivery also starts those of the batter, the catcher and the fielders.

#include "engine/anim/Animator.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/actors/states/CatchArea.h"
#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"

namespace {

using namespace Match;
using Fielder = E_PARAMETER_DEFENDER;
using Role = E_PLAYER_POSITION;
using Instance::gameMgr;

/// Seconds from the start of the catcher's motion to the ball in his glove.
constexpr float kCatchLead = 0.6f;

// Empty both when nobody plays the role and when the player has no parameters, so callers need a
// single check.
Ptr<PlayerAnimatorParameterManager> ParametersOf(Role role) {
  Ref<Player> player = gameMgr->playerMgr.GetPlayer(role);
  return player ? player->parameter : nullptr;
}

void ReadyFielders() {
  for (const Ref<Player>& fielder : gameMgr->playerMgr.GetDefenderPlayerList()) {
    if (!fielder || !fielder->parameter) continue;
    // Relies on the order of the role enum: roles up to and including ePP_2B get 1, those after it
    // up to ePP_SS get 2, and later ones 3. Reordering the enum would change the stances.
    int stance = fielder->playerRole <= Role::ePP_2B ? 1 : fielder->playerRole <= Role::ePP_SS ? 2 : 3;
    fielder->parameter->SetParameterINT(Fielder::nCommonDetailType, stance);
    // A Wait trigger that has not been used yet would stay pending and could take the fielder out
    // of his ready stance again.
    fielder->parameter->ResetParameterTRIGGER(E_DEF_ANIMATOR_TRIGGER::Wait);
    fielder->parameter->SetParameterTRIGGER(E_DEF_ANIMATOR_TRIGGER::Ready);
  }
}

void ReadyCatcher() {
  auto catcher = ParametersOf(Role::ePP_C);
  if (!catcher) return;
  // Set before the check for an intentional walk, because the catcher has to learn of the pitch in
  // that case too.
  catcher->SetParameterBOOL(Fielder::bPitcherThrow, true);
  // For an intentional walk the catcher stands up. The values below would keep him from it if he had not begun yet.
  if (gameMgr->gameInfo.pitch.isIBB) return;
  CatchArea area = GetCatcherCatchMotion(gameMgr->ballMgr.splineZeroPos, Utility::strikeZoneSize);
  catcher->SetParameterINT(Fielder::nCommonType, area.nMotion);
  catcher->SetParameterINT(Fielder::nCommonDetailType, area.nMotionEx);
}

// Can run twice in one delivery, at its start for a bunt and again at its end. The second call
// just sets the same value.
void ReadyBatter() {
  if (auto batter = ParametersOf(Role::ePP_BATTER)) batter->SetParameterBOOL(E_PARAMETER_ATTACKER::bReady, true);
}

struct PlayerPitcherStateWait : PlayerStateMachineBase {
  PlayerPitcherStateWait() : PlayerStateMachineBase("DEFENDER.PITCHER.P_WAIT") {}

  // The empty override keeps the base class's handler from running in this group.
  void OnStateEnter(Animator&, const StateInfo&) override {}
};

struct PlayerPitcherStateSituation : PlayerStateMachineBase {
  PlayerPitcherStateSituation() : PlayerStateMachineBase("DEFENDER.PITCHER.P_SITUATION") {}
};

// Drives the pitch as a chain of states. Entering a delivery alerts fielders, catcher and umpire,
// and leaving it readies the batter. Entering the follow-through releases the ball and sets the
// time at which the catcher must start. Updates of the follow-through then count up to that time.
struct PlayerPitcherStateThrow : PlayerStateMachineBase {
  PlayerPitcherStateThrow() : PlayerStateMachineBase("DEFENDER.PITCHER.P_THROW") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    // Set before the check for a match, so that the motion moves the pitcher outside a match as
    // well.
    setPosition = true;
    if (!isInMatch()) return;
    if (deliveries.Has(state)) StartDelivery(state.length);
    if (followThroughs.Has(state)) Release();
  }

  // Counts only during the follow-through, and stops as soon as bHit is set, so the catcher
  // doesn't reach for a ball that was hit.
  void OnStateUpdate(Animator&, const StateInfo& state) override {
    if (!isInMatch() || !followThroughs.Has(state) || m_Player->parameter->GetParameterBOOL(Fielder::bHit)) return;
    m_Timer.AddDeltaTime();
    auto catcher = m_Timer.Active() && m_Timer.Time > m_fReachTime ? ParametersOf(Role::ePP_C) : nullptr;
    if (!catcher) return;
    catcher->SetParameterBOOL(Fielder::bCatcherCatch, true);
    // Makes the signal happen once per pitch. It is reached only when a catcher was found;
    // otherwise the timer stays active and the next frame tries again.
    m_Timer.SetActive(false);
  }

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (isInMatch() && deliveries.Has(state)) ReadyBatter();
    // Only the follow-through of a match switches the movement off. Those of the home run derby
    // leave it on, and the next state entered turns it on again.
    if (matchFollowThrough.Has(state)) setPosition = false;
  }

  void OnStateMove(Animator& animator, const StateInfo&) override {
    if (setPosition) MovePlayer(animator);
  }
  void OnStateIK(Animator& animator, const StateInfo&) override { TurnPlayer(animator); }

  void StartDelivery(float length) {
    DefenseAIManager& defense = gameMgr->defenseAIMgr;
    m_Timer.SetActive(true);
    defense.SetSimulThrowCheckTimer(true);
    if (defense.SIMULATION_TIME_BASE()) {
      gameMgr->playerMgr.ActiveSteal(false);
      // Despite its name, ballSpeed is used as the flight time in seconds. With a delivery of 1.2
      // s and a value of 0.5, the ball arrives 1.7 s after the start of the motion.
      defense.SetPitcherThrowReachTime(length + gameMgr->gameInfo.pitch.ballSpeed);
    }
    // A bunting batter has to be ready from the start of the delivery. Any other batter waits
    // until OnStateExit.
    if (auto batter = ParametersOf(Role::ePP_BATTER); batter && batter->GetParameterBOOL(E_PARAMETER_ATTACKER::bBunt))
      ReadyBatter();
    ReadyFielders();
    // Comes after ReadyFielders, because both write nCommonDetailType. If the list of defenders
    // includes the catcher, the value for his catch must replace the general stance.
    ReadyCatcher();
    if (auto umpire = gameMgr->playerMgr.GetJudge(Role::ePP_JUDGE_H))
      umpire->parameter->SetParameterBOOL(E_PARAMETER_JUDGE::bThrow, true);
  }

  void Release() {
    if (auto catcher = ParametersOf(Role::ePP_C)) catcher->SetParameterBOOL(Fielder::bCatcherCatchCast, true);
    gameMgr->OnAnimatorEvent(AnimatorEventType::Throw, *m_Player);
    // A flight of 1 s makes the catcher start 0.4 s after the release. With a flight shorter than
    // kCatchLead the result is negative, as 0.5 s gives -0.1, and he starts at the first update
    // with an active timer.
    m_fReachTime = gameMgr->gameInfo.pitch.ballSpeed - kCatchLead;
    m_Timer.SetActive(true);
  }

  const States deliveries = Named({"P_throw_1", "P_throw_2", "P_homerun_derby_throw", "P_L_homerun_derby_throw"});
  const States followThroughs = Named({"P_throw_end", "P_homerun_derby_throw_end", "P_L_homerun_derby_throw_end"});
  const States matchFollowThrough = Named({"P_throw_end"});
  /// Seconds from the release to the start of the catcher's motion.
  float m_fReachTime = 0;
  bool setPosition = false;
};

/// The pitcher throws to a base to pick off a runner.
struct PlayerPitcherStateHold : PlayerStateMachineBase {
  PlayerPitcherStateHold() : PlayerStateMachineBase("DEFENDER.PITCHER.P_HOLD") {}

  void OnStateEnter(Animator&, const StateInfo&) override {}
  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayer(animator); }
  // The throw leaves the hand when the hold motion ends, so the work is done on exit. Outside a
  // match, or for other states of the group, the pitcher stays empty and nothing is thrown.
  void OnStateExit(Animator&, const StateInfo& state) override {
    Ref<DefenseAI> pitcher = isInMatch() && holds.Has(state) ? m_Player->aiDefense() : nullptr;
    // If two phones share the match, the next pitch may have begun before this throw leaves the pitcher's hand.
    if (!pitcher || gameMgr->defenseAIMgr.play().Situation != DEFENSE_SITUATION::Pitcher_Hold) return;
    // First the model moves to where the pitcher's step has taken him, so that the hand is in the right place at the
    // release.
    m_Player->RepositionFootStep(true);
    // Turned after the move, because the direction to the base depends on where he now stands, and
    // before the throw, so that the ball leaves a pitcher who faces his target.
    m_Player->LookAt(pitcher->task().TargetPosition);
    pitcher->ThrowBall();
  }

  const States holds = Named({"P_hold_1b", "P_hold_2b", "P_hold_3b", "P_L_hold_1b", "P_L_hold_2b", "P_L_hold_3b"});
};

/// The pitcher goes back to the rubber.
struct PlayerPitcherStateReturn : PlayerStateMachineBase {
  PlayerPitcherStateReturn() : PlayerStateMachineBase("DEFENDER.PITCHER.P_RETURN") {}

  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayer(animator); }
  void OnStateIK(Animator& animator, const StateInfo&) override { TurnPlayer(animator); }
  void OnStateMachineExit(Animator&, int group) override {
    // The comparison ignores the exits of other state groups, so the flag is cleared only when the
    // whole return is over. This is the pitcher's own bPitcherThrow; ReadyCatcher sets the one of
    // the catcher.
    if (m_Player && group == m_nStateMachineHash) m_Player->parameter->SetParameterBOOL(Fielder::bPitcherThrow, false);
  }
};

struct PlayerPitcherStateDefense : PlayerStateMachineBase {
  PlayerPitcherStateDefense() : PlayerStateMachineBase("DEFENDER.PITCHER.P_DEFENCE") {}

  void OnStateEnter(Animator&, const StateInfo&) override {
    // Before he fields, the model moves to where his last step has taken him, as it does before a
    // pick-off throw. Otherwise he would start from the place where the earlier motion began.
    if (m_Player) m_Player->RepositionFootStep(true);
  }
};

}  // namespace

STATE_BEHAVIOUR(PlayerPitcherStateWait)
STATE_BEHAVIOUR(PlayerPitcherStateSituation)
STATE_BEHAVIOUR(PlayerPitcherStateThrow)
STATE_BEHAVIOUR(PlayerPitcherStateHold)
STATE_BEHAVIOUR(PlayerPitcherStateReturn)
STATE_BEHAVIOUR(PlayerPitcherStateDefense)
