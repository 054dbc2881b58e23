/*
 * Begins a fielder's action. `OnEnterAction` finds the row of `CurAction` in one table, sets where
 * he looks, and calls the method that fills in the target, the times and the movement. The methods
 * here cover the plain cases: idling, watching, giving up, slowing down and holding the ball. They
 * build on the target and times that came with the action, and check `CurAction` where two actions
 * share a method but differ.
 */
#include "match/actors/AIHeadLookAt.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;

// Rows are found by action, so their order does not matter and the groups serve only the reader. A
// null method means that entering the action changes nothing here but the gaze. Where several
// actions share a method, it tells them apart by `CurAction` if it has to.
const DefenseAI::Beginning DefenseAI::kBeginnings[] = {
    {eDR_NONE, &DefenseAI::EnterNone, Gaze::Ahead},
    {eDR_PITCHER_LOOK_THE_BALL, nullptr, Gaze::OverShoulder},
    {eDR_PITCHER_CATCHER_DELAY, nullptr, Gaze::Ahead},
    {eDR_CATCHER_LOOK_THROW_TARGET, nullptr, Gaze::AtBall},

    // Watching and stopping.
    {eDR_JUST_LOOK_THE_BALL, &DefenseAI::EnterWatching, Gaze::AtBall},
    {eDR_BASE_ROAMING, &DefenseAI::EnterWatching, Gaze::AtBall},
    {eDR_GIVEUP, &DefenseAI::EnterGiveUp, Gaze::Ahead},
    {eDR_GIVEUP_BASE, &DefenseAI::EnterGiveUpBase, Gaze::Ahead},
    {eDR_SLOW_DOWN, &DefenseAI::EnterSlowDown, Gaze::AtBall},
    {eDR_SLOW_DOWN_STOP, &DefenseAI::EnterSlowDownStop, Gaze::Ahead},

    // The batted ball.
    {eDR_START_TOWARD_BALL, &DefenseAI::EnterStartTowardBall, Gaze::OverShoulder},
    {eDR_CATCH_FLY_BALL, &DefenseAI::EnterFlyCatch, Gaze::AtBall},
    {eDR_MUF_FLY_BALL, &DefenseAI::EnterFlyCatch, Gaze::AtBall},
    {eDR_DIVING_CATCH_FLY_BALL, &DefenseAI::EnterDivingCatch, Gaze::AtBall},
    {eDR_DIVING_CATCH_GROUND_BALL, &DefenseAI::EnterDivingCatch, Gaze::AtBall},
    {eDR_CATCH_LINEDRIVE_FLY_BALL, &DefenseAI::EnterLineDriveCatch, Gaze::Ahead},
    {eDR_CATCH_LINEDRIVE_GROUND_BALL, &DefenseAI::EnterLineDriveCatch, Gaze::Ahead},
    {eDR_CATCH_LINEDRIVE_MISS, &DefenseAI::EnterLineDriveCatch, Gaze::Ahead},
    {eDR_JUMP_CATCH, &DefenseAI::EnterJumpCatch, Gaze::AtBall},
    {eDR_RUNNING_CATCH_GROUND_BALL, &DefenseAI::EnterRunningGroundCatch, Gaze::AtBall},
    {eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL, &DefenseAI::EnterGroundCatch, Gaze::AtBall},
    {eDR_FUMBLE_TUNNEL, &DefenseAI::EnterGroundCatch, Gaze::AtBall},
    {eDR_DIVING_MISS, &DefenseAI::EnterDivingMiss, Gaze::AtBall},
    {eDR_JUMP_CATCH_MISS, &DefenseAI::EnterJumpMiss, Gaze::AtBall},
    {eDR_RUNNING_CATCH_GROUND_BALL_MISS, &DefenseAI::EnterRunningMiss, Gaze::AtBall},
    {eDR_CATCH_BALL_DELAY_WAIT, &DefenseAI::EnterHoldBall, Gaze::AtBall},
    {eDR_CATCH_BALL_DELAY_STEP, &DefenseAI::EnterHoldBall, Gaze::AtBall},

    // The outfield.
    {eDR_OUTFIELDER_HOMERUN_FOLLOW, &DefenseAI::EnterHomerunFollow, Gaze::AtBall},
    {eDR_OUTFIELDER_JUST_FOLLOW, &DefenseAI::EnterJustFollow, Gaze::AtBall},
    {eDR_OUTFIELDER_FENSEPLAY_FOLLOW, &DefenseAI::EnterFencePlayFollow, Gaze::AtBall},
    {eDR_FENCE_PLAY_TRACKING, &DefenseAI::EnterFenceTracking, Gaze::OverShoulder},
    {eDR_FENCE_PLAY_CATCH, &DefenseAI::EnterFenceCatch, Gaze::OverShoulder},
    {eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL, &DefenseAI::EnterFenceRebound, Gaze::AtBall},
    {eDR_FENCE_JUMP_CATCH, &DefenseAI::EnterFenceJump, Gaze::AtBall},
    {eDR_FENCE_JUMP_CATCH_FAIL, &DefenseAI::EnterFenceJump, Gaze::AtBall},
    {eDR_FENCE_JUMP_CATCH_GIVEUP, &DefenseAI::EnterFenceJump, Gaze::AtBall},
    {eDR_PITCHER_BACKUP, &DefenseAI::EnterPitcherBackup, Gaze::AtBall},
    {eDR_RELAY, &DefenseAI::EnterRelay, Gaze::AtBall},
    {eDR_HOME_CUT_MAN, &DefenseAI::EnterHomeCutMan, Gaze::Ahead},
    {eDR_CATCH_BACKUP, &DefenseAI::EnterCatchBackup, Gaze::Ahead},

    // The bases.
    {eDR_BASE_FAST_COVER, &DefenseAI::EnterBaseCover, Gaze::OverShoulder},
    {eDR_BASE_FAST_COVER_WITHOUT_DELAY, &DefenseAI::EnterBaseCover, Gaze::OverShoulder},
    {eDR_BASE_COVER_SLOW_DOWN, &DefenseAI::EnterBaseCover, Gaze::AtBall},
    {eDR_BASE_SLOW_WALK_COVER, &DefenseAI::EnterBaseCover, Gaze::Ahead},
    {eDR_BASE_REACHING, &DefenseAI::EnterBaseReaching, Gaze::OverShoulder},
    {eDR_BASE_REACH_END, &DefenseAI::EnterBaseReachEnd, Gaze::OverShoulder},
    {eDR_ON_BASE, &DefenseAI::EnterOnBase, Gaze::AtBall},
    {eDR_BASE_CLEAR, &DefenseAI::EnterBaseClear, Gaze::OverShoulder},
    {eDR_FAST_MOVE_NEAR_BASE, &DefenseAI::EnterMoveNearBase, Gaze::OverShoulder},
    {eDR_SLOW_MOVE_NEAR_BASE, &DefenseAI::EnterMoveNearBase, Gaze::OverShoulder},
    {eDR_TAG, &DefenseAI::EnterTag, Gaze::Ahead},
    {eDR_BASE_RUN_AND_STEP, &DefenseAI::EnterRunAndStep, Gaze::Ahead},
    {eDR_BASE_STEP, &DefenseAI::EnterBaseStep, Gaze::Ahead},
    {eDR_BASE_RUN_AND_TAG, &DefenseAI::EnterRunAndTag, Gaze::Ahead},

    // Throws.
    {eDR_THROW_BALL, &DefenseAI::EnterThrow, Gaze::Ahead},
    {eDR_THROW_BALL_DELAY_STEP, nullptr, Gaze::Ahead},
    {eDR_CATCH_THROW_BALL, &DefenseAI::EnterCatchThrow, Gaze::AtBall},
    {eDR_MOVE_CATCH_THROW_ERROR_BALL, &DefenseAI::EnterWideThrowCatch, Gaze::AtBall},
    {eDR_JUMP_CATCH_THROW_ERROR_BALL, &DefenseAI::EnterHighThrowCatch, Gaze::Ahead},
    {eDR_RUN_CATCH_THROW_BALL, &DefenseAI::EnterRunCatchThrow, Gaze::AtBall},

    // After the play.
    {eDR_END_RETURN, &DefenseAI::EnterEndReturn, Gaze::Ahead},
    {eDR_GO_DUGOUT, &DefenseAI::EnterGoDugout, Gaze::Ahead},
    {eDR_1B_SITUATION_END_THROW, &DefenseAI::EnterEndThrow, Gaze::Ahead},
    {eDR_1B_CATCH_GO_DUGOUT, &DefenseAI::EnterCatchGoDugout, Gaze::Ahead},
};

void DefenseAI::OnEnterAction() {
  // Counts the names in the enum's text by its commas, so three names with two commas need three
  // rows. The search below dereferences its result, so a new action needs a row of its own.
  static_assert(std::ssize(kBeginnings) == 1 + std::ranges::count(std::string_view(MemberText(DEFENSE_ACTION{})), ','),
                "Every action needs a row");
  const Beginning* beginning = std::ranges::find(kBeginnings, CurAction, &Beginning::action);
  // The gaze comes first because a method may call `SetAction`, as `EnterRunningGroundCatch` does.
  // Set afterwards, the old row's gaze would replace that of the new action.
  StartLooking(beginning->gaze);
  if (beginning->enter) (this->*beginning->enter)();
}

void DefenseAI::StartLooking(Gaze gaze) {
  if (!HeadLookComponent) return;
  SetHeadLook(gaze != Gaze::Ahead);
  if (gaze != Gaze::Ahead) UpdateHeadLookAt();
  HeadLookComponent->SetWeight(gaze == Gaze::OverShoulder ? 0.6f : 0.3f);
}

void DefenseAI::EnterNone() {
  ResetValue();
  BodyRotation_Home();
  // `EnterRunningGroundCatch` compares `CurAction` with this to spot a chase after a loose ball,
  // so a leftover value would affect a later play. The reserved action is dropped too, so that it
  // does not come due while he idles.
  forced = {};
  ReserveDirectionAction = eDR_NONE;
  ResetMove();
}

void DefenseAI::EnterWatching() {
  // Only a fielder who just looks on drops his move here; one who roams does not.
  if (CurAction == eDR_JUST_LOOK_THE_BALL) ResetMove();
  AddValue(Flag::Ready);
  ReachTime = StartTime;
  SetupStandTurn(true);
}

void DefenseAI::EnterGiveUp() {
  ResetMove();
  // Keeps the direction but sets the length to what he covers at running speed in the planned
  // time: 2 seconds at 6 m/s put the target 12 m from where he began.
  TargetPosition = SetVectorDist(OrigPosition, TargetPosition, (ReachTime - StartTime) * DefenseRunSpeed());
}

void DefenseAI::EnterGiveUpBase() {
  AddValue(Flag::Ready);
  ReachTime = StartTime + 1.5f;
  StopRun(StopMotion::LastStep);
  TurnToward(m_Manager->BallCatchTargetPosition() - FootPosition(), 1);
}

void DefenseAI::EnterSlowDown() { StartStep(StepMotion::Front); }
void DefenseAI::EnterSlowDownStop() { StopRun(StopMotion::Plain); }

void DefenseAI::EnterStartTowardBall() {
  // Cuts the target back to what he can reach in time, so it must precede the run and the move
  // that use it.
  AimAtReachablePoint();
  StartRun();
  MoveAccelerated();
}

void DefenseAI::EnterHoldBall() {
  m_ThrowCheckTick = now();
  // The waiting variant needs only the time stamp; the step variant also moves him.
  if (CurAction != eDR_CATCH_BALL_DELAY_STEP) return;
  // Looks half a metre past the target. If there is no floor, for example because of the fence, he
  // stops half a metre shorter.
  if (!Match::Utility::IsFloor_NotCheckFromSky(ExtendVector(OrigPosition, TargetPosition, 0.5f))) PullTargetBack(0.5f);
  MoveStraight();
}
