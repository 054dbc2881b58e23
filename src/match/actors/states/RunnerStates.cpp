// The animation states of a runner. `PlayerAIAttack` decides where he runs. When he has turned, has arrived or is out,
// his state tells `PlayerAIAttack` what he does next.

#include "match/actors/AIRotator.h"
#include "match/actors/states/AttackerState.h"
#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/audio/GameSound.h"

namespace {

using namespace Match;
using enum E_PARAMETER_ATTACKER;
using Instance::gameMgr;
using Utility::GetBasePos;

/// How fast the animation controller plays the motion of turning round; 1 is its normal speed.
constexpr float kTurnSpeed = 1.25f;
constexpr float kWalkBackTime = 3;
/// Seconds in which a runner who rounds first turns towards second base.
constexpr float kRoundingTime = 0.7f;

/// The base that a runner looks at: the one across the diamond from his own. Between two bases, the one ahead counts as
/// his own, even while he goes back.
std::optional<BaseType> BaseToFace(E_RUN_STATE state) {
  switch (state) {
    using enum E_RUN_STATE;
    case RunTo2B:
    case Return1B:
    case OnBase2B:
      return BaseType::Base_H;
    case RunTo3B:
    case Return2B:
    case OnBase3B:
      return BaseType::Base_1;
    case RunToH:
    case Return3B:
      return BaseType::Base_2;
    case OnBase1B:
      return BaseType::Base_3;
    default:
      return {};
  }
}

struct PlayerRunnerStateWait : AttackerState {
  PlayerRunnerStateWait() : AttackerState("ATTACKER.RUNNER.R_WAIT") {}

  void OnStateMachineEnter(Animator&, int group) override {
    if (!m_Player || group != m_nStateMachineHash) return;
    if (auto base = BaseToFace(m_Player->runState)) m_Player->LookAt(GetBasePos(*base));
  }
};

struct PlayerRunnerStateLead : AttackerState {
  PlayerRunnerStateLead() : AttackerState("ATTACKER.RUNNER.R_LEAD") {}

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (m_Player && steps.Has(state)) m_Player->RepositionFootStep(false);
  }
  void OnStateMove(Animator& animator, const StateInfo&) override {
    if (!m_Player) MoveModel(animator);
  }

  const States steps = Named({"LEAD_ADD", "LEAD_BACK"});
};

struct PlayerRunnerStateRun : AttackerState {
  PlayerRunnerStateRun() : AttackerState("ATTACKER.RUNNER.R_RUN") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (!ai()) return;
    if (sprint.Has(state)) ShowDust(true);
    // The first step out of a lead is a crossover step, which already turns the runner.
    if (sprint.Has(state) || crossover.Has(state)) m_Player->LookAt(GetBasePos(ai()->play().targetBase));
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (!m_Player || moving.Has(state)) MovePlayer(animator);
    // A sprint that is blending out does not count, or a runner who is on his way to the dugout would stop again.
    bool isSprinting = sprint.Has(state) && sprint.Has(animator.state());
    if (isSprinting && ai() && parameter().GetParameterBOOL(bChangeInning))
      ai()->SetActionStatus(AttackStatus::runStop);
  }

  const States sprint = Named({"RUN_FAST"}), crossover = Named({"RUN_CAST"});
  const States moving = Named({"R_run_stop_ready", "RUN_STOP", "RUN_STOP_RETURN", "RUN_SLOW"});
};

/// The runner turns back between two bases.
struct PlayerRunnerStateTurn : AttackerState {
  PlayerRunnerStateTurn() : AttackerState("ATTACKER.RUNNER.R_TURN") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (ai() && turns.Has(state)) ai()->SetTurnEndTime_ForDefenseAI(state.length / kTurnSpeed);
  }
  void OnStateExit(Animator& animator, const StateInfo& state) override {
    // The runner runs on, unless another turn or a reset has cut this turn short.
    bool isTurning = ai() && ai()->GetActionStatus() == AttackStatus::turn && !turns.Has(animator.state());
    if (isTurning && turns.Has(state)) ai()->SetActionStatus(AttackStatus::run);
  }

  const States turns = Named({"TURN_LEFT", "TURN_RIGHT"});
};

/// The runner arrives at a base, or is out on the way.
struct PlayerRunnerStateReach : AttackerState {
  PlayerRunnerStateReach() : AttackerState("ATTACKER.RUNNER.R_REACH") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    Ref<PlayerAIAttack> runner = ai();
    if (!runner) return;
    runner->ForbidOverRun();
    if (out.Has(state)) ChooseEndOfRun();
    if (idle.Has(state)) m_Player->LookAt(GetBasePos(runner->play().currentBase - 1));
    if (diveBack.Has(state)) m_Player->LookAt(GetBasePos(runner->play().currentBase));
    if (headFirst.Has(state) || diveBack.Has(state)) Slide(EffectSoundType::RunnerSliding);
    if (bentLeg.Has(state)) Slide(EffectSoundType::DefenderSliding);
    if (easeUp.Has(state) && runner->play().targetBase == 1 && runner->Rotator)
      runner->Rotator->SetRotate(GetBasePos(BaseType::Base_2) - GetBasePos(BaseType::Base_1), kRoundingTime);
  }

  void OnStateExit(Animator& animator, const StateInfo& state) override {
    Ref<PlayerAIAttack> runner = ai();
    if (!runner || endsOfRun.Has(animator.state())) return;
    if (!runner->play().isLimitRun) runner->AllowRun();
    if (onHisFeet.Has(state)) LeaveIfDone();
    if (leaving.Has(state) || scored.Has(state)) m_Player->RepositionFootStep(false);
    if (leaving.Has(state)) runner->SetActionStatus(AttackStatus::moveDugout);
    if (scored.Has(state)) WalkFromHome();
    if (easeUp.Has(state)) AfterEasingUp(*runner);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (!m_Player || moving.Has(state) || leaving.Has(state) || scored.Has(state)) MovePlayer(animator);
    if (idle.Has(state) && ai()) LeaveIfDone();
    if (out.Has(state) && ai()) ChooseEndOfRun();
  }

  void OnStateIK(Animator& animator, const StateInfo& state) override {
    if (turning.Has(state) || leaving.Has(state) || scored.Has(state)) TurnPlayer(animator);
  }

  void OnStateMachineExit(Animator&, int) override {
    if (isInMatch()) ShowSlidingDust(false);
  }

  void Slide(EffectSoundType sound) {
    gameMgr->gameSound.PlaySound(sound);
    ShowSlidingDust(true);
  }

  /// Chooses how the run of a batter who is out ends: if his fly was caught, he slows down at once, else he runs on to
  /// first and slows down past it.
  void ChooseEndOfRun() {
    enum { kRunsOn, kEasesUp, kRunsThrough };
    Vec3 first = GetBasePos(BaseType::Base_1);
    bool isPast = glm::dot(m_Player->GetPosition() - first, first) > 0;
    bool isCaught = gameMgr->gameInfo.hitResult == HitResult::FlyOut;
    parameter().SetParameterINT(Value_1, isCaught ? kEasesUp : isPast ? kRunsThrough : kRunsOn);
  }

  void LeaveIfDone() {
    bool isDone = ai()->play().isOut || gameMgr->gameInfo.isThreeOuts() || parameter().GetParameterBOOL(bChangeInning);
    if (isDone) ai()->SetActionStatus(AttackStatus::moveDugout);
  }

  void AfterEasingUp(PlayerAIAttack& runner) {
    if (runner.play().isOut || runner.GetActionStatus() == AttackStatus::runStop)
      return runner.SetActionStatus(AttackStatus::moveDugout);
    if (runner.play().targetBase == kHomeBase) return WalkFromHome();
    if (runner.play().targetBase == 1) runner.WalkTo(GetBasePos(BaseType::Base_1), kWalkBackTime);
  }

  void WalkFromHome() {
    parameter().SetParameterTRIGGER(tSlowMove);
    ai()->SetActionStatus(AttackStatus::homebaseEnoughReach);
  }

  const States idle = Named({"IDLE.IDLE_1", "IDLE.IDLE_2", "IDLE.IDLE_3"});
  const States diveBack = Named({"LEAD_RETURN_SLIDING"}), easeUp = Named({"STAND_REACH_HB"});
  const States headFirst =
      Named({"Sliding_Head_First.SLIDING", "Sliding_Head_First_HB.SLIDING", "Sliding_Base_Touch_HB.SLIDING"});
  const States bentLeg =
      Named({"Sliding_Bent_Leg.SLIDING", "Sliding_Bent_Leg_HB.SLIDING", "Sliding_Bent_Leg_HB1B.SLIDING"});
  const States onHisFeet =
      Named({"Sliding_Head_First.SLIDING_SAFE", "Sliding_Bent_Leg.SLIDING_SAFE", "STAND_REACH_2B3B_2_END"});
  const States out = Named({"1B_OUT"}), endsOfRun = Named({"1B_CAUGHT", "1B_OUT_END"});
  const States leaving =
      Named({"1B_OUT", "1B_CAUGHT", "1B_OUT_END", "Sliding_Head_First.SLIDING_OUT", "Sliding_Bent_Leg.SLIDING_OUT",
             "Sliding_Base_Touch_HB.SLIDING_SAFE", "Sliding_Bent_Leg_HB.SLIDING_SAFE"});
  const States scored = Named({"Sliding_Bent_Leg_HB1B.SLIDING_SAFE", "Sliding_Head_First_HB.SLIDING_SAFE"});
  const States moving = Named({"LEAD_RETURN_SLIDING", "1B_SAFE_LONG", "1B_HARD_END", "1B_SAFE_SHORT", "STAND_REACH_HB",
                               "1B_Compete_END", "1B_Compete_Return", "1B_Compete_Return_End", "1B_FINISH_END_RETURN"});
  const States turning = Named({"1B_SAFE_SHORT", "Sliding_Head_First.SLIDING_SAFE", "Sliding_Bent_Leg.SLIDING_SAFE"});
};

/// The runner stands on his base until the play is over.
struct PlayerRunnerStateReachIdle : AttackerState {
  PlayerRunnerStateReachIdle() : AttackerState("ATTACKER.RUNNER.R_REACH.IDLE") {}

  void OnStateMachineEnter(Animator&, int) override {
    if (!ai()) return;
    int base = ai()->play().currentBase;
    parameter().SetParameterINT(Value_1, base == 1 || base == 2 ? base : 3);
  }
  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayer(animator); }
};

}  // namespace

STATE_BEHAVIOUR(PlayerRunnerStateWait)
STATE_BEHAVIOUR(PlayerRunnerStateLead)
STATE_BEHAVIOUR(PlayerRunnerStateRun)
STATE_BEHAVIOUR(PlayerRunnerStateTurn)
STATE_BEHAVIOUR(PlayerRunnerStateReach)
STATE_BEHAVIOUR(PlayerRunnerStateReachIdle)
