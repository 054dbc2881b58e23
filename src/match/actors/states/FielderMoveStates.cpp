// A fielder who waits or runs.

#include "match/actors/states/FielderState.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/PictureDice.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/physics/BallManager.h"

namespace {

using enum DEFENSE_ACTION;
using Flag = DefenseValueType;

// The rest value doubles as an animator parameter: a pose index comes from a draw among kRestCount
// poses, and the negative kNoRest can't coincide with one.
constexpr int kNoRest = -1, kRestCount = 4;
/// In metres: a fielder who is about to catch does not turn to his target when he is nearer to it than this.
constexpr float kAtTarget = 0.5f;

struct PlayerDefenderStateCreate : PlayerStateMachineBase {
  PlayerDefenderStateCreate() : PlayerStateMachineBase("DEFENDER.CREATE") {}
};

struct PlayerDefenderStateSituation : PlayerStateMachineBase {
  PlayerDefenderStateSituation() : PlayerStateMachineBase("DEFENDER.SITUATION") {}
};

// Adds no handlers, so while its states play only the base classes act. The struct still has to
// exist, because it ties the group name to a registered behaviour.
struct PlayerDefenderStateDefenseWait : FielderState {
  PlayerDefenderStateDefenseWait() : FielderState("DEFENSE_WAIT") {}
};

struct PlayerDefenderStateRunTurn : FielderState {
  PlayerDefenderStateRunTurn() : FielderState("RUN_TURN") {}
};

struct PlayerDefenderStateChangeInning : FielderState {
  PlayerDefenderStateChangeInning() : FielderState("CHANGE_INNING") {}
};

struct PlayerDefenderStateReady : FielderState {
  PlayerDefenderStateReady() : FielderState("READY") {}

  void OnStateEnter(Animator&, const StateInfo&) override {
    ShadowUpdateChecker();
    if (m_Player) m_Player->RepositionFootStep(false);
  }
};

/// The fielder stands, and now and then rests in another pose.
struct PlayerDefenderStateWait : FielderState {
  PlayerDefenderStateWait() : FielderState("WAIT") {}

  void OnStateEnter(Animator& animator, const StateInfo& state) override {
    ShadowUpdateChecker();
    // Cleared before the check for WAIT, so entering another state of this group resets the
    // parameter too. Otherwise the number of the last rest pose would still be set when the
    // fielder stands again.
    SetRest(animator, kNoRest);
    if (!wait.Has(state)) return;
    if (isWatching()) ai()->AddValue(Flag::Ready);
    StartCounting();
  }

  // Adds up time only while WAIT plays. Once the time exceeds the target, one draw decides whether
  // he rests: with a chance of 30, results below 30 lead to a rest pose, the others to another
  // period of standing.
  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    if (!m_Player || !wait.Has(state)) return;
    WaitToRestCheckTime += Time::delta;
    if (WaitToRestCheckTime <= WaitToRestTargetTime) return;
    // Restarted before the draw and whatever its result. Without this, a failed draw would be
    // repeated in each following frame, and he would rest almost at once.
    StartCounting();
    bool rests = PictureDice::Index(100) < DefenseConst_No_TBL::Wait_To_Rest_Chance;
    if (rests) SetRest(animator, PictureDice::Index(kRestCount));
  }

  void OnStateExit(Animator& animator, const StateInfo& state) override {
    // If WAIT is followed by WAIT, the flag has to survive, so the animator's current state is
    // checked as well as the one that ends. A fielder who has meanwhile been given some other
    // action keeps the flag as it is.
    if (wait.Has(state) && !wait.Has(animator.state()) && isWatching()) ai()->AddValue(Flag::Ready, false);
  }

  // Also false without an AI. The callers rely on that, since they use ai() right after it with no
  // check of their own.
  bool isWatching() const { return ai() && IsAnyOf(ai()->task().CurAction, eDR_JUST_LOOK_THE_BALL, eDR_ON_BASE); }

  static void SetRest(Animator& animator, int rest) {
    animator.SetInteger(NameOf(E_DEF_ANIMATOR_PARAM::WaitToRestType), rest);
  }

  void StartCounting() {
    using namespace DefenseConst_No_TBL;
    WaitToRestCheckTime = 0;
    WaitToRestTargetTime = PictureDice::Between(Wait_To_Rest_Check_Time_Min, Wait_To_Rest_Check_Time_Max);
  }

  const States wait = Named({"WAIT"});
  // Both are 0 only until WAIT is first entered. OnStateEnter draws a target before OnStateUpdate
  // compares the two, so a rest can't start in the first frame because of the zeros.
  float WaitToRestCheckTime = 0, WaitToRestTargetTime = 0;
};

struct PlayerDefenderStateRunStart : FielderState {
  PlayerDefenderStateRunStart() : FielderState("RUN_START") {}

  // The turn comes when the start motion ends, so it uses the action, flags and target of that
  // moment, not those with which he set off.
  void OnStateExit(Animator&, const StateInfo&) override {
    Ref<DefenseAI> fielder = ai();
    if (!fielder || KeepsFacing(*fielder)) return;
    bool isThere = Distance(fielder->task().TargetPosition, m_Player->GetFootStepPos_YZero()) <= kAtTarget;
    // Both conditions must hold for him to keep his direction. With Flag::Catch set, he keeps it
    // at 0.3 m from the target and turns at 0.8 m; without the flag he turns at either distance.
    // Exactly 0.5 m counts as being there.
    if (!fielder->GetValue(Flag::Catch) || !isThere) fielder->BodyRotation_TargetPos();
  }
  void OnStateIK(Animator& animator, const StateInfo&) override { TurnPlayer(animator); }

  // Tells whether the body must stay as it is at the end of the start motion. Some actions and the
  // side slide keep it unconditionally, others depend on flags, and an action in none of the lists
  // lets him turn.
  static bool KeepsFacing(const DefenseAI& fielder) {
    DEFENSE_ACTION action = fielder.task().CurAction;
    if (IsAnyOf(action, eDR_NONE, eDR_BASE_RUN_AND_STEP, eDR_ON_BASE) ||
        fielder.task().CatchType == E_DEF_CATCH_TYPE_NEW::SIDE_SLIDE1)
      return true;
    // These actions are decided here for good: Flag::Catch or Flag::Ready keeps the facing, and
    // Flag::Stop is not consulted. A new action belongs in one list only, since the first match
    // wins.
    if (IsAnyOf(action, eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL, eDR_FUMBLE_TUNNEL, eDR_JUMP_CATCH, eDR_JUMP_CATCH_MISS,
                eDR_FENCE_JUMP_CATCH, eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL)) {
      return fielder.GetValue(Flag::Catch) || fielder.GetValue(Flag::Ready);
    }
    // These runs turn the fielder to his target unless he is to stop. For example, eDR_RELAY turns
    // him while Flag::Stop is clear and leaves him as he is once it is set.
    return IsAnyOf(action, eDR_BASE_FAST_COVER, eDR_RELAY, eDR_HOME_CUT_MAN, eDR_START_TOWARD_BALL) &&
           fielder.GetValue(Flag::Stop);
  }
};

struct PlayerDefenderStateRun : FielderState {
  PlayerDefenderStateRun() : FielderState("RUN") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    Ref<DefenseAI> fielder = ai();
    if (!fielder) return;
    m_Player->RepositionFootStep(false);
    // Side steps are played relative to the body, so turning it to the target would change the
    // direction in which they carry him. The two actions keep their facing in whichever running
    // state they play.
    bool keepsFacing = sideSteps.Has(state) || IsAnyOf(fielder->task().CurAction, eDR_BASE_RUN_AND_STEP,
                                                       eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL);
    if (!keepsFacing) fielder->BodyRotation_TargetPos();
    fielder->AddValue(Flag::Run);
  }

  // While he runs looking back at the ball, this decides when he may run facing forward. A fielder
  // with Flag::Catch or Flag::Stop goes on watching the ball, as does one whose catch type is
  // BACK_STEP1.
  void OnStateUpdate(Animator&, const StateInfo& state) override {
    Ref<DefenseAI> fielder = lookingBack.Has(state) ? ai() : nullptr;
    if (!fielder || fielder->task().CatchType == E_DEF_CATCH_TYPE_NEW::BACK_STEP1) return;
    if (fielder->GetValue(Flag::Catch) || fielder->GetValue(Flag::Stop)) return;
    const BallManager& ball = Match::Instance::gameMgr->ballMgr;
    // Home plate is the origin, so the two lengths are distances from home on the ground. With the
    // fielder at 80 m and the ball at 82 m, the ball counts as past him, even if it flies far to
    // his side.
    bool isPastHim = Magnitude(m_Player->GetFootStepPos_YZero()) < Magnitude(Flat(ball.GetBallPos()));
    if (ball.ballPhysics.IsImpacted() || isPastHim) fielder->SetFlag(E_DEF_ANIMATOR_PARAM::ChangeRunToFront, true);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    // With an AI this handler leaves him where he is. Only without one, such as outside a match,
    // does the walking motion itself carry the model.
    if (walk.Has(state) && !ai()) MoveModel(animator);
  }

  const States lookingBack = Named({"RUN_WATCH_FOREHAND_BLEND", "RUN_WATCH_BACKHAND_BLEND"});
  const States sideSteps = Named({"SIDESTEP_FOREHAND", "SIDESTEP_BACKHAND"}), walk = Named({"MOVE_WALK_LOOK"});
};

struct PlayerDefenderStateRunStop : FielderState {
  PlayerDefenderStateRunStop() : FielderState("RUN_STOP") {}

  // These actions end with the stop. The fielder then gets eDR_JUST_LOOK_THE_BALL, one of the two
  // actions for which PlayerDefenderStateWait sets Flag::Ready.
  void OnStateExit(Animator&, const StateInfo&) override {
    if (ai() && IsAnyOf(ai()->task().CurAction, eDR_SLOW_DOWN_STOP, eDR_GIVEUP, eDR_CATCH_BACKUP))
      ai()->SetAction(eDR_JUST_LOOK_THE_BALL);
  }
  void OnStateMove(Animator& animator, const StateInfo&) override {
    // Only for these actions does the stopping motion carry him further. For the others he stops
    // on the spot, so an action that needs the run-out has to be added here.
    bool runsOut = ai() && IsAnyOf(ai()->task().CurAction, eDR_SLOW_DOWN_STOP, eDR_GIVEUP, eDR_RELAY, eDR_HOME_CUT_MAN,
                                   eDR_OUTFIELDER_HOMERUN_FOLLOW, eDR_BASE_RUN_AND_TAG, eDR_CATCH_BALL_DELAY_WAIT,
                                   eDR_CATCH_BACKUP, eDR_START_TOWARD_BALL);
    if (runsOut) MovePlayerInside(animator);
  }
};

/// The short steps with which a fielder gets under a ball.
struct PlayerDefenderStateSlowStep : FielderState {
  PlayerDefenderStateSlowStep() : FielderState("SLOW_STEP") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    // TurnHome uses ai() unchecked, so the check has to come first. The slow move near a base is
    // left out and keeps its own direction.
    if (facingHome.Has(state) && ai() && ai()->task().CurAction != eDR_SLOW_MOVE_NEAR_BASE) TurnHome(0.2f);
  }
  void OnStateMove(Animator& animator, const StateInfo&) override {
    // During these two fly ball actions the step motion must not shift him, so its movement is
    // dropped.
    if (ai() && !IsAnyOf(ai()->task().CurAction, eDR_CATCH_FLY_BALL, eDR_MUF_FLY_BALL)) MovePlayerInside(animator);
  }
  void OnStateIK(Animator& animator, const StateInfo& state) override {
    if (turning.Has(state)) TurnPlayer(animator);
  }

  const States facingHome = Named({"STEP_BACK", "CATCH_STAND_WAIT"}),
               turning = Named({"STEP_BACK_BACKHAND", "STEP_BACK_FOREHAND"});
};

struct PlayerDefenderStateStepAround : FielderState {
  PlayerDefenderStateStepAround() : FielderState("STEP_AROUND") {}

  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayer(animator); }
};

struct PlayerDefenderStateNearBase : FielderState {
  PlayerDefenderStateNearBase() : FielderState("NEAR_BASE") {}

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    // With a player, only stepping off the base moves him. In the other states of the group he
    // stays put, whatever movement the motion contains.
    if (!m_Player || stepOff.Has(state)) MovePlayerInside(animator);
  }

  const States stepOff = Named({"BASE_CLEAR"});
};

}  // namespace

// The structs live in an unnamed namespace, so no other file can name them. A new state struct
// needs its own line here.
STATE_BEHAVIOUR(PlayerDefenderStateCreate)
STATE_BEHAVIOUR(PlayerDefenderStateSituation)
STATE_BEHAVIOUR(PlayerDefenderStateDefenseWait)
STATE_BEHAVIOUR(PlayerDefenderStateRunTurn)
STATE_BEHAVIOUR(PlayerDefenderStateChangeInning)
STATE_BEHAVIOUR(PlayerDefenderStateReady)
STATE_BEHAVIOUR(PlayerDefenderStateWait)
STATE_BEHAVIOUR(PlayerDefenderStateRunStart)
STATE_BEHAVIOUR(PlayerDefenderStateRun)
STATE_BEHAVIOUR(PlayerDefenderStateRunStop)
STATE_BEHAVIOUR(PlayerDefenderStateSlowStep)
STATE_BEHAVIOUR(PlayerDefenderStateStepAround)
STATE_BEHAVIOUR(PlayerDefenderStateNearBase)
