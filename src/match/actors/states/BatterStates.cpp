// The batter at the plate: contact, and his start for first base.

#include "match/actors/AIHeadLookAt.h"
#include "match/actors/states/AttackerState.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

namespace {

using enum E_PARAMETER_ATTACKER;

/// The part of the swing's clip after which the bat meets the ball.
constexpr float kContact = 0.06f;

class BatterState : public AttackerState {
 public:
  using AttackerState::AttackerState;

 protected:
  void Clear(std::initializer_list<E_PARAMETER_ATTACKER> flags) {
    for (auto flag : flags) parameter().SetParameterBOOL(flag, false);
  }

  // Turns the batter's head tracking on or off. It does nothing outside a match, where `ai()` is
  // empty, or if he has no head-look component.
  void WatchBall(bool watch) {
    if (auto batter = ai(); batter && batter->HeadLookComponent) batter->HeadLookComponent->SetEnabled(watch);
  }

  void ReportContact() {
    if (isInMatch()) Match::Instance::gameMgr->OnAnimatorEvent(AnimatorEventType::Hit, *m_Player);
  }

  // Turns the batter into a runner who faces first base. `bReady` is not touched here;
  // `StartForFirst` clears it after this call.
  void BecomeRunner() {
    m_Player->RepositionFootStep(false);
    m_Player->LookAt(Match::Utility::GetBasePos(Match::BaseType::Base_1));
    parameter().SetParameterBOOL(bRunner, true);
    Clear({bSwing, bHit, bBunt});
    HideBats();
  }
};

struct PlayerBatterStateReady : BatterState {
  PlayerBatterStateReady() : BatterState("ATTACKER.BATTER.B_READY") {}
};

struct PlayerBatterStateWait : BatterState {
  PlayerBatterStateWait() : BatterState("ATTACKER.BATTER.B_WAIT") {}
};

struct PlayerBatterStateHitWait : BatterState {
  PlayerBatterStateHitWait() : BatterState("ATTACKER.BATTER.B_HIT_WAIT") {}
};

/// The swing up to the ball: reports contact exactly once.
struct PlayerBatterStateHit : BatterState {
  PlayerBatterStateHit() : BatterState("ATTACKER.BATTER.B_HIT") {}

  // Arms the report again, so that the next swing can report its own contact.
  void OnStateEnter(Animator&, const StateInfo&) override { isReported = false; }
  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    // Borrows the exit code to report in mid-clip: at a normalized time of 0.05 nothing happens,
    // at 0.07 contact is reported. If the state ends before 0.06 is passed, the real exit reports
    // it instead.
    if (state.normalizedTime > kContact) OnStateExit(animator, state);
  }
  void OnStateExit(Animator&, const StateInfo&) override {
    // `std::exchange` returns the old value and sets the flag in one step, so the first call
    // reports and later ones in the same swing do not.
    if (!std::exchange(isReported, true)) ReportContact();
  }

  bool isReported = false;
};

/// The follow-through.
struct PlayerBatterStateSwing : BatterState {
  PlayerBatterStateSwing() : BatterState("ATTACKER.BATTER.B_SWING") {}

  // Misses and strikeouts stop the head from following the ball, while home runs and derby hits
  // make it follow. A ball in play changes nothing here; its tracking ends on exit.
  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (strikeouts.Has(state) || misses.Has(state)) WatchBall(false);
    if (derbyHits.Has(state) || homeRuns.Has(state)) WatchBall(true);
  }

  // What follows depends on the kind of swing: a ball in play makes him a runner, a home run just
  // takes the bats from his hands, and a miss or a derby hit clears the flags for the next pitch.
  // A strikeout swing only stops the head tracking. Outside a match none of this happens.
  void OnStateExit(Animator&, const StateInfo& state) override {
    if (!ai()) return;
    WatchBall(false);
    if (ballsInPlay.Has(state)) StartForFirst();
    if (homeRuns.Has(state)) HideBats();
    if (misses.Has(state) || derbyHits.Has(state)) Clear({bReady, bSwing, bHit, bBunt});
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    // With a player set, only the home-run clips go through `MovePlayer`.
    if (!m_Player || homeRuns.Has(state)) MovePlayer(animator);
  }

  // Needs a valid `ai()`, which `OnStateExit` has checked. If the play already has him out, he
  // gets the out-at-first animation and never the `run` status.
  void StartForFirst() {
    BecomeRunner();
    Clear({bReady});
    if (ai()->play().isOut) return m_Player->PlayAnimationState(StatePath::kOutAtFirst);
    ai()->SetActionStatus(AttackStatus::run);
  }

  const States ballsInPlay = Named({"HIT_SWING.NORMAL_SWING", "HIT_SWING.POWER_SWING"});
  const States homeRuns = Named({"HIT_SWING.HOMERUN_SWING", "HIT_SWING.HOMERUN_SWING_2"});
  const States strikeouts = Named({"HUT_SWING.SWING_OUT_1", "HUT_SWING.SWING_OUT_2"});
  const States misses = Named({"HUT_SWING.HUT_SWING_N", "HRDERBY_SWING.HUT_SWING_1", "HRDERBY_SWING.HUT_SWING_2",
                               "HUT_SWING.HUTSWING_TOP", "HUT_SWING.HUT_SWING_LEFT", "HUT_SWING.HUT_SWING_RIGHT",
                               "HUT_SWING.HUT_SWING_DOWN", "HUT_SWING.HUT_SWING_TL", "HUT_SWING.HUT_SWING_TR",
                               "HUT_SWING.HUT_SWING_BL", "HUT_SWING.HUT_SWING_BR"});
  const States derbyHits = Named({"HRDERBY_SWING.NORMAL_SWING", "HRDERBY_SWING.HOMERUN_SWING"});
};

struct PlayerBatterStateBunt : BatterState {
  PlayerBatterStateBunt() : BatterState("ATTACKER.BATTER.B_BUNT") {}

  // Unlike a swing, a bunt reports contact as soon as its state begins, for a fair bunt and a foul
  // alike.
  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (contacts.Has(state)) ReportContact();
  }

  // A foul or a missed bunt clears the flags and ends there. Only after "SWING" does he become a
  // runner and start to run.
  void OnStateExit(Animator&, const StateInfo& state) override {
    if (!ai()) return;
    if (failures.Has(state)) Clear({bSwing, bHit, bBunt, bReady});
    if (!fair.Has(state)) return;
    BecomeRunner();
    ai()->SetActionStatus(AttackStatus::run);
  }

  const States fair = Named({"SWING"}), contacts = Named({"SWING", "FOUL"}),
               failures = Named({"FOUL", "HUT_SWING", "OUT"});
};

/// The batter lets the pitch go by.
struct PlayerBatterStateHitCancel : BatterState {
  PlayerBatterStateHitCancel() : BatterState("ATTACKER.BATTER.B_HIT_CANCEL") {}

  void OnStateMachineEnter(Animator&, int group) override {
    // Stops the head tracking whichever group is entered; the parameter below is set only for this
    // state machine's own group.
    WatchBall(false);
    if (m_Player && group == m_nStateMachineHash) parameter().SetParameterINT(nHitCancelType, 1);
  }
  void OnStateMachineExit(Animator&, int group) override {
    if (m_Player && group == m_nStateMachineHash) Clear({bReady});
  }
};

}  // namespace

STATE_BEHAVIOUR(PlayerBatterStateReady)
STATE_BEHAVIOUR(PlayerBatterStateWait)
STATE_BEHAVIOUR(PlayerBatterStateHitWait)
STATE_BEHAVIOUR(PlayerBatterStateHit)
STATE_BEHAVIOUR(PlayerBatterStateSwing)
STATE_BEHAVIOUR(PlayerBatterStateBunt)
STATE_BEHAVIOUR(PlayerBatterStateHitCancel)
