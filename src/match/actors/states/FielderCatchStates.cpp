// The animation states of a fielder's catch. He gets the ball at the planned time, or earlier if the second state of
// the motion begins before that.

#include "match/actors/GiveWay.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/states/FielderState.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/running/PlayerAIAttack.h"

namespace {

using enum DEFENSE_ACTION;
using CatchMotion = E_DEF_CATCH_TYPE_NEW;
using Flag = DefenseValueType;
using Match::StateType;
using Match::Instance::gameMgr;

/// Seconds that an infielder holds the ball after a play before he tosses it to the pitcher; `kStepsOff` if he first
/// steps aside from a runner.
constexpr float kBreather = 0.15f, kStepsOff = 0.7f;
/// The value of `SituationEndType` for that toss.
constexpr int kLobToPitcher = 14;
/// Seconds from the catch to the throw after a line drive.
constexpr float kQuickTransfer = 0.2f;

// Both ends are included. The test compares enumerators by value, so their order in the enum
// decides which motions a range covers.
bool IsBetween(CatchMotion motion, CatchMotion first, CatchMotion last) { return motion >= first && motion <= last; }

/// Seconds from the catch until the fielder can start to throw; `length` is how long the rest of the motion takes.
float TransferTime(CatchMotion motion, float length) {
  using enum CatchMotion;
  // These motions ignore `length`: the throw can start 0.2 seconds after the catch, however long
  // the clip is.
  if (motion == STEP9 || IsBetween(motion, LINEDRIVE1, LINEDRIVE8)) return kQuickTransfer;
  bool isOffBalance = IsBetween(motion, DOUBLE_STEP1, STEP8) || IsBetween(motion, DIVING1, DIVING3) ||
                      IsAnyOf(motion, SLIDING1, JUMP, FENSE_JUMP1, FENSE_JUMP2);
  // A fielder who is off balance must finish the whole motion before he throws. Any other may
  // start earlier by the constant.
  return isOffBalance ? length : length - DefenseConst_No_TBL::Catch_Delay_Minus_Value;
}

void FollowWithCamera(const Match::Player& fielder) { gameMgr->gameCamera.SetTarget(fielder.playerObject, false); }

/// The fielder catches a batted ball, or a throw that is too high.
struct PlayerDefenderStateCatch : FielderState {
  using enum CatchMotion;

  PlayerDefenderStateCatch() : FielderState("CATCH") {}

  // A catch is split into states: in an "_AC" state he reaches for the ball, and in a "_DE" state
  // he gets ready to throw. `OnCatchMotion` is raised on entering any of them and lowered when a
  // "_DE" state is left.
  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (!ai()) return;
    ai()->AddValue(Flag::OnCatchMotion);
    if (auto motion = CatchActionMotion.Of(state)) Reach(*motion);
    if (auto motion = CatchDelayMotion.Of(state)) Transfer(*motion, state.length);
  }

  // Takes the ball once it is due, unless this state or the fielder's task is a failed catch.
  // `Transfer` later checks whether this has already happened.
  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    if (!IsBallDue(animator, state) || failures.Has(state) || ai()->IsCatchFailType()) return;
    // The mark stays set until the next `Reach`, so `Transfer` still knows of the wild throw if
    // the current action has changed by then.
    bErrorCatch |= isCatchingWildThrow();
    planner().CatchBall(false);
  }

  void OnStateExit(Animator&, const StateInfo& state) override {
    Ref<DefenseAI> fielder = ai();
    if (!fielder) return;
    if (CatchDelayMotion.Has(state)) {
      fielder->AddValue(Flag::OnCatchMotion, false);
      // `TakeBall` held these two actions back so that they would not cut the motion short; now
      // that it has ended, they may begin.
      if (IsAnyOf(fielder->task().next.NextAction, eDR_BASE_FAST_COVER, eDR_RELAY)) fielder->TryNextAction();
      PullBackOnField();
    }
    // The play's error flags do not say which fielder erred, so his own action must also be a muff
    // or a fumble before the sound is played.
    bool isError = (planner().play().catchError.MufPlay || planner().play().catchError.FumblePlay) &&
                   IsAnyOf(fielder->task().CurAction, eDR_MUF_FLY_BALL, eDR_FUMBLE_TUNNEL);
    if (CatchActionMotion.Has(state) && isError) gameMgr->gameSound.PlaySound(EffectSoundType::CatchMiss);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (!ai()) return;
    // `reach` is empty outside the "_AC" states, and an empty optional equals no motion, so the
    // comparisons below are then false.
    auto reach = CatchActionMotion.Of(state);
    bool turns = endings.Has(state) || reach == FENSE_JUMP1 || reach == FENSE_JUMP2;
    if (turns) TurnPlayer(animator);
    // The clip moves him during the "_DE" states, the endings and the jumps at the fence. Other
    // reaches leave his position alone, except when his action is to reach the fence before the
    // ball.
    if (turns || CatchDelayMotion.Has(state) ||
        (reach && ai()->task().CurAction == eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL))
      MovePlayerInside(animator);
  }

  bool isCatchingWildThrow() const {
    return IsAnyOf(ai()->task().CurAction, eDR_JUMP_CATCH_THROW_ERROR_BALL, eDR_MOVE_CATCH_THROW_ERROR_BALL);
  }

  // Clears what an earlier catch left behind, the wild-throw mark and the time when he can throw,
  // then turns him as the motion requires. `SIDE_SLIDE1` passes two of the tests: he is turned to
  // the target position, and then `TurnHome` is called as well.
  void Reach(CatchMotion motion) {
    bErrorCatch = false;
    ai()->SetThrowReady(kNever);
    if (IsBetween(motion, DIVING1, DIVING3) || motion == SIDE_SLIDE1) ai()->BodyRotation_TargetPos();
    if (motion == BACK_STEP2) ai()->BodyRotation_Home();
    if (IsAnyOf(motion, SIDE_STEP1, SIDE_STEP2)) TurnHome(0.2f);
    if (IsAnyOf(motion, STEP6, SIDE_STEP3, SIDE_SLIDE1)) TurnHome(0.4f);
  }

  // Runs when the "_DE" state begins. After a wild throw it stops at once, so there is no sliding
  // sound, no turn and no gathering for a throw; the ball can then still be taken in
  // `OnStateUpdate`.
  void Transfer(CatchMotion motion, float length) {
    bErrorCatch |= isCatchingWildThrow();
    if (bErrorCatch) return;
    if (motion == SLIDING1) gameMgr->gameSound.PlaySound(EffectSoundType::DefenderSliding);
    if (isTimedByMotions() && !ai()->IsCatchFailType()) TakeBall(TransferTime(motion, length));
    if (IsAnyOf(motion, SIDE_STEP1, SIDE_STEP2)) TurnHome(0.4f);
    if (motion == BACK_STEP1) TurnAround();
    ai()->GatherForThrow(length);
  }

  // Makes sure that the ball is caught, plans the throw, and starts the next action if it need not
  // wait for the motion.
  void TakeBall(float transferTime) {
    Ref<DefenseAI> fielder = ai();
    if (!planner().play().BallCatchDone) planner().CatchBall(false);
    // `kNever` means that no throw has been timed yet, so an existing plan is kept. For a line
    // drive taken at a clock time of 12.0, he is ready to throw at 12.2.
    if (fielder->task().HitCatchDelayTime == kNever) {
      fielder->SetThrowReady(planner().clock().CurTime + transferTime);
      planner().MakeDefenseSenario_ThrowBall();
    }
    // These actions would take him out of the catching motion or do not need the ball at once, so
    // they are not started here.
    bool waitsForMotion = IsAnyOf(fielder->task().next.NextAction, eDR_BASE_FAST_COVER, eDR_BASE_SLOW_WALK_COVER,
                                  eDR_RELAY, eDR_JUST_LOOK_THE_BALL, eDR_PITCHER_BACKUP);
    if (!waitsForMotion && !fielder->IsCatchFailType()) fielder->TryNextAction();
  }

  const Motions<CatchMotion> CatchActionMotion = FamiliesOf<CatchMotion>("_AC"),
                             CatchDelayMotion = FamiliesOf<CatchMotion>("_DE");
  // `DIVING_DE_OUT` is in both lists: the ball is not caught, and the clip turns him.
  // `DIVING_DE_SPECIAL` is only an ending, so a ball that is due can still be caught in it.
  const States failures = Named({"NORMAL.NORMAL_CATCH_FAIL_TURN", "DIVING.DIVING_DE_OUT"});
  const States endings = Named({"NORMAL.NORMAL_CATCH_FAIL_TURN", "DIVING.DIVING_DE_OUT", "DIVING.DIVING_DE_SPECIAL"});
  /// True if this catch is of a wild throw; no throw is then planned after it.
  bool bErrorCatch = false;
};

/// The fielder catches a throw while he runs.
struct PlayerDefenderStateRunCatchThrow : FielderState {
  using Motion = E_DEF_RUN_CATCH_THROW_TYPE;

  PlayerDefenderStateRunCatchThrow() : FielderState("RUN_CATCH_THROW") {}

  // The ball can be taken at three moments: when it is due, on leaving an "_AC" state, or on
  // entering a "_DE" state. Each has its own delay before the throw.
  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (CatchDelayMotion.Has(state)) TakeBall(0.7f);
  }
  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    if (IsBallDue(animator, state)) TakeBall(0);
  }
  void OnStateExit(Animator&, const StateInfo& state) override {
    if (CatchActionMotion.Has(state)) TakeBall(0.1f);
    if (!CatchDelayMotion.Has(state) || !ai()) return;
    ai()->AddValue(Flag::OnCatchMotion, false);
  }
  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayer(animator); }

  // May run more than once for one catch. Each call sets the time of the throw anew, but the ball
  // is caught only if `BallCatchDone` is not yet set. Nothing happens for a fielder without a
  // current action.
  void TakeBall(float transferTime) {
    Ref<DefenseAI> fielder = ai();
    if (!fielder || !isTimedByMotions() || fielder->task().CurAction == eDR_NONE) return;
    fielder->AddValue(Flag::OnCatchMotion);
    bool isBadThrow = fielder->task().CurAction == eDR_MOVE_CATCH_THROW_ERROR_BALL;
    // A wild throw drops the delay. If a "_DE" state begins at 8.0, he is ready at 8.7 after a
    // good throw, but at 8.0 after a bad one.
    fielder->SetThrowReady(planner().clock().CurTime + (isBadThrow ? 0 : transferTime));
    if (!planner().play().BallCatchDone) planner().CatchBall(true);
  }

  const Motions<Motion> CatchActionMotion = EachOf<Motion>("_AC"), CatchDelayMotion = EachOf<Motion>("_DE");
};

/// The fielder catches a throw at a base or as the relay man.
struct PlayerDefenderStateCatchBase : FielderState {
  using Motion = E_DEF_BASE_CATCH_TYPE_NEW;

  PlayerDefenderStateCatchBase() : FielderState("BASE_CATCH") {}

  // The flag spans the whole state machine here, so changes between its states do not lower it.
  void OnStateMachineEnter(Animator&, int) override {
    if (ai()) ai()->AddValue(Flag::OnCatchMotion);
  }
  void OnStateMachineExit(Animator&, int) override {
    if (ai()) ai()->AddValue(Flag::OnCatchMotion, false);
  }

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (!ai()) return;
    ai()->SetFlag(E_DEF_ANIMATOR_PARAM::StepCatch, false);
    if (auto motion = CatchDelayMotion.Of(state)) {
      // Must come before `TagWhoIsBack`, which reads the current action: `Transfer` calls
      // `TryNextAction`, and a tag that is already under way must not be started twice.
      Transfer(*motion);
      TagWhoIsBack();
    }
    if (CatchEndMotion.Has(state)) TurnTowards(Match::Utility::kMound, 0.5f);
    if (!pumpFakes.Has(state)) return;
    HoldBall(m_Player->playerThrowHand);
    FollowWithCamera(*m_Player);
  }

  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    if (IsBallDue(animator, state)) planner().CatchBall(false);
  }

  void OnStateMove(Animator& animator, const StateInfo& state) override {
    auto reach = reaches.Of(state);
    // He stays in place while he reaches for the throw, except in `BASECATCH_13`. In every other
    // state the clip moves him.
    if (!reach || reach == Motion::BASECATCH_13) MovePlayer(animator);
  }

  void Transfer(Motion motion) {
    if (motion == Motion::CATCH_RELAY) TurnAround();
    // If `OnStateUpdate` has already taken the ball, only the planner's follow-up to a catch at a
    // base remains to be tried; otherwise the ball is caught now. The next action is tried in
    // either case.
    if (isTimedByMotions())
      planner().play().BallCatchDone ? planner().OnBaseCatchTrySenario() : planner().CatchBall(true);
    ai()->TryNextAction();
  }

  /// Tags the runner after a pick-off throw, even if he is back on his base.
  void TagWhoIsBack() {
    const FieldingPlay& play = planner().play();
    Ref<PlayerAIAttack> runner = planner().GetBaseAheadRunner(ai()->task().ActionBase);
    // There is nothing to add if he is already tagging or if the play has a target to throw to.
    bool isDone = ai()->task().CurAction == eDR_TAG || play.ThrowTargetPlayer != E_PLAYER_POSITION::ePP_NONE;
    if (play.Situation == DEFENSE_SITUATION::Pitcher_Hold && runner && !isDone)
      ai()->FireAlone(E_DEF_ANIMATOR_TRIGGER::StartBaseTag);
  }

  const Motions<Motion> reaches = EachOf<Motion>(""), CatchDelayMotion = EachOf<Motion>("_DE"),
                        CatchEndMotion = EachOf<Motion>("_END");
  const States pumpFakes = Named({"D_throw_cancel1", "D_throw_cancel2", "D_throw_cancel3"});
};

struct PlayerDefenderStateCatchBaseTag : FielderState {
  PlayerDefenderStateCatchBaseTag() : FielderState("CATCH.BASE_TAG") {}

  // Puts the ball in his glove and finds the runner to tag: in a pick-off the one who belongs to
  // this base, otherwise the planner's tag target. Without a runner he does not turn.
  void OnStateEnter(Animator&, const StateInfo& state) override {
    if (!ai()) return;
    ai()->SetFlag(E_DEF_ANIMATOR_PARAM::StepCatch, false);
    HoldBall(m_Player->playerGlove);
    bool isPickOff = planner().play().Situation == DEFENSE_SITUATION::Pitcher_Hold;
    Ref<PlayerAIAttack> runner =
        isPickOff ? planner().GetBaseAheadRunner(ai()->task().ActionBase) : planner().play().tag.TagTargetPlayer;
    if (runner) FaceRunner(runner->m_Player->playerObject->Find("Bip001 Pelvis")->position(), isPickOff);
    if (tags.Has(state)) LayGloveOn(runner);
  }
  void OnStateUpdate(Animator&, const StateInfo& state) override {
    constexpr float kLetsGo = 0.9f;
    // Lets go of the runner in the last tenth of the clip. `OnStateExit` does the same, in case
    // the state ends sooner.
    if (state.normalizedTime > kLetsGo) LayGloveOn(nullptr);
  }
  void OnStateExit(Animator&, const StateInfo&) override { LayGloveOn(nullptr); }

  /// Turns the fielder to the runner. He needs no turn to tag a runner who slides in on the side of his glove.
  void FaceRunner(Vec3 place, bool isStanding) {
    Vec3 way = Flat(place - m_Player->GetPosition());
    // The caller passes `isPickOff` as `isStanding`, so in a pick-off he turns whatever side the
    // runner is on.
    if (isStanding || ai()->Is_Forehand_Or_BackHand_Or_Front_Or_Back(way) != BALL_CATCH_DIRECTION::ForeHand)
      TurnTowards(place, 0.15f);
  }

  const States tags = Named({"TAG"});
};

/// The fielder has the ball, and is ready to throw.
struct PlayerDefenderStateCatchEnd : FielderState {
  PlayerDefenderStateCatchEnd() : FielderState("CATCH_END") {}

  // Moves the ball to the throwing hand and turns him to where he will throw. With no throw
  // planned he turns home, unless he is the catcher or is already throwing.
  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    Ref<DefenseAI> fielder = ai();
    if (!fielder) return;
    HoldBall(m_Player->playerThrowHand);
    FollowWithCamera(*m_Player);
    // This state keeps his facing, and lowers `OnCatchMotion` only when it ends, in `OnStateExit`.
    if (StepCatchEnd.Has(state)) return;
    if (fielder->task().throwStep.ThrowAction == eDR_THROW_BALL) {
      TurnTowards(fielder->task().throwStep.ThrowTargetPos, 0.5f);
    } else if (m_Player->playerRole != E_PLAYER_POSITION::ePP_C && fielder->task().CurAction != eDR_THROW_BALL) {
      TurnHome(0.3f);
    }
    if (ready.Has(state)) fielder->AddValue(Flag::OnCatchMotion, false);
  }

  void OnStateUpdate(Animator& animator, const StateInfo& state) override {
    // While this state blends out, the fielder may already have begun to throw.
    bool isResting = ready.Has(state) && ready.Has(animator.state());
    if (!isResting || !ai() || !IsPlayOver()) return;
    bool stepsOff = GiveWay::PlaceOutOfLine(*m_Player, *gameMgr).has_value();
    // The product is the time in seconds since the state began. In a clip of 2 seconds, a
    // normalized time of 0.1 gives 0.2: enough for the usual 0.15, but not for the 0.7 of a
    // fielder who steps aside.
    if (state.normalizedTime * state.length > (stepsOff ? kStepsOff : kBreather)) ReturnBall();
  }

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (StepCatchEnd.Has(state) && ai()) ai()->AddValue(Flag::OnCatchMotion, false);
  }
  void OnStateMachineExit(Animator&, int) override { PullBackOnField(); }
  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayerInside(animator); }

  /// True if nobody can run any more, and the same inning goes on.
  static bool IsPlayOver() {
    if (gameMgr->gameInfo.isThreeOuts() || !gameMgr->playerMgr.IsEnableTurnEnd()) return false;
    StateType state = gameMgr->GetGameState();
    // During `Control` the attacking team may still send its runners, so the play is over only
    // once that team has lost control. `Hold` and `TurnEnd` need no such test.
    bool mayStillRun = state == StateType::Control && gameMgr->attackTeam->isControl();
    return IsAnyOf(state, StateType::Control, StateType::Hold, StateType::TurnEnd) && !mayStillRun;
  }

  /// Lets an infielder toss the ball to the pitcher.
  void ReturnBall() {
    // This is called on every update after the wait, so it must check that he still has the ball.
    // Outfielders and the pitcher himself do not toss it.
    bool hasBall = gameMgr->ballMgr.ballObject->IsUnder(*m_Player->playerObject);
    if (!hasBall || !m_Player->IsInFielder() || m_Player->isPitcher()) return;
    // The number tells the animator which ending to play, so it is set before the trigger fires.
    ai()->SetNumber(E_DEF_ANIMATOR_PARAM::SituationEndType, kLobToPitcher);
    ai()->FireAlone(E_DEF_ANIMATOR_TRIGGER::SituationEnd);
  }

  const States ready = Named({"THROW_READY"}), StepCatchEnd = Named({"STEP_CATCH_END"});
};

/// The fielder recovers from a hard catch, or celebrates it.
struct PlayerDefenderStateSpecialCatchEnd : FielderState {
  PlayerDefenderStateSpecialCatchEnd() : FielderState("SPECIAL_CATCH_END") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    ShadowUpdateChecker();
    if (!ai()) return;
    HoldBall(ballInHand.Has(state) ? m_Player->playerThrowHand : m_Player->playerGlove);
    FollowWithCamera(*m_Player);
    ai()->AddValue(Flag::OnCatchMotion, false);
    if (!keepingFacing.Has(state)) TurnHome(0.3f);
    // Relies on the order of the enum: every value up to and including `BatterFlyOut` counts as a
    // ball caught in the air. If that catch made the third out, he leaves for the dugout after a
    // random time.
    bool wasInTheAir = planner().play().HitBallCatchType <= HITBALL_CATCH_TYPE::BatterFlyOut;
    if (wasInTheAir && gameMgr->gameInfo.isThreeOuts()) ai()->ReserveAction_AfterRandomTime(eDR_GO_DUGOUT, true);
  }

  void OnStateMachineExit(Animator&, int) override { PullBackOnField(); }
  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayerInside(animator); }
  void OnStateIK(Animator& animator, const StateInfo&) override { TurnPlayer(animator); }

  // In these endings the ball goes to the throwing hand; in the others it stays in the glove.
  // `CATCH_LINEDRIVE4_END` is also in the list below, so there he does not turn home either.
  const States ballInHand =
      Named({"CATCH_LINEDRIVE4_END", "CATCH_DOUBLESTEP1_END", "CATCH_DOUBLESTEP5_END", "CATCH_SLIDING1_END"});
  const States keepingFacing =
      Named({"CATCH_BACKSTEP1_END", "CATCH_LINEDRIVE1_END", "CATCH_LINEDRIVE2_END", "CATCH_LINEDRIVE3_END",
             "CATCH_LINEDRIVE4_END", "CATCH_LINEDRIVE5_END", "CATCH_LINEDRIVE6_END"});
};

/// The fielder tries for a ball that he cannot reach.
struct PlayerDefenderStateCatchFail : FielderState {
  PlayerDefenderStateCatchFail() : FielderState("CATCH_FAIL") {}

  // The clip alone moves and turns him: this state neither takes the ball nor changes
  // `OnCatchMotion`.
  void OnStateMove(Animator& animator, const StateInfo&) override { MovePlayerInside(animator); }
  void OnStateIK(Animator& animator, const StateInfo&) override { TurnPlayer(animator); }
};

}  // namespace

STATE_BEHAVIOUR(PlayerDefenderStateCatch)
STATE_BEHAVIOUR(PlayerDefenderStateRunCatchThrow)
STATE_BEHAVIOUR(PlayerDefenderStateCatchBase)
STATE_BEHAVIOUR(PlayerDefenderStateCatchBaseTag)
STATE_BEHAVIOUR(PlayerDefenderStateCatchEnd)
STATE_BEHAVIOUR(PlayerDefenderStateSpecialCatchEnd)
STATE_BEHAVIOUR(PlayerDefenderStateCatchFail)
