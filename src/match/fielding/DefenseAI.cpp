#include "match/actors/AIHeadLookAt.h"
#include "match/actors/AIRotator.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"
#include "match/live/MatchProtocol.h"
#include "match/physics/GameCamera.h"
#include "match/physics/tables/StatCurves.h"

using namespace Fielding;
using Match::PlayerStatusType;

DefenseAI::DefenseAI() = default;
DefenseAI::~DefenseAI() = default;

void DefenseAI::Init(Match::Player& player) {
  PlayerAI::Init(player);
  if (!player.playerObject) return;
  HeadLookComponent = player.playerObject->GetOrAdd<AIHeadLookAt>();
  if (!Rotator) Rotator = std::make_unique<AIRotator>();
  Rotator->SetTarget(player.playerObject);
}

void DefenseAI::SetDefenseManager(DefenseAIManager& manager) { m_Manager = manager; }

void DefenseAI::SetPlay(bool play) {
  bool starts = play && !Play;
  Play = play;
  if (starts && m_Player->playerObject) OnEnterAction();
}

void DefenseAI::UpdateFixedStep() {
  if (!Play || !m_Manager || !m_Player->playerObject) return;
  OnUpdateAction();
  Rotator->UpdateFixedStep();
  Update_ReserveAction();
}

float DefenseAI::now() const { return m_Manager ? m_Manager->CurTime : 0; }
Role DefenseAI::role() const { return m_Player->playerRole; }
Vec3 DefenseAI::Position() const { return m_Player->GetPosition(); }
Vec3 DefenseAI::FootPosition() const { return m_Player->GetFootStepPos_YZero(); }
Vec3 DefenseAI::facing() const { return m_Player->playerObject->forward(); }
bool DefenseAI::isLeftHand() const { return m_Player->isLeftHand; }
bool DefenseAI::IsInFielder() const { return m_Player->IsInFielder(); }
float DefenseAI::defenseStat() const { return m_Player->playerStatus->GetStatus(PlayerStatusType::C_Defense); }
float DefenseAI::fThrowSpeed() const { return m_Player->playerStatus->GetStatus(PlayerStatusType::D_ThrowPower); }

float DefenseAI::fencePlaySkill() const {
  float fitness = m_Player->playerStatus->GetStatus(PlayerStatusType::D_Position) * 0.01f;
  return Match::PlayerStatus::CalcBaseStatus(defenseStat(), fitness);
}

float DefenseAI::FencePlayDelay() const {
  return Scaled(Key::FENCEPLAY_DELAY_MIN, Key::FENCEPLAY_DELAY_MAX, fencePlaySkill()) +
         FencePlayDelayCorrectionTBL::GetData(fencePlaySkill());
}

float DefenseAI::DefenseRunSpeed() const {
  return 100 / m_Player->playerStatus->GetStatus(PlayerStatusType::D_MoveSpeedTime);
}

float DefenseAI::directThrowLimit() const {
  return m_Player->playerStatus->GetStatus(PlayerStatusType::D_DirectThrowLimit);
}

float DefenseAI::AccelTime() const {
  // On a bunt everybody is already charging.
  if (m_Manager && m_Manager->BuntDefense) return 0.01f;
  return m_Player->playerStatus->GetStatus(IsInFielder() ? PlayerStatusType::D_ReactionTime
                                                         : PlayerStatusType::D_ReactionTimeOutField);
}

bool DefenseAI::IsBaseCoveringAction() const {
  return IsAnyOf(CurAction, eDR_PITCHER_LOOK_THE_BALL, eDR_GIVEUP_BASE, eDR_RELAY, eDR_BASE_FAST_COVER,
                 eDR_BASE_FAST_COVER_WITHOUT_DELAY, eDR_FAST_MOVE_NEAR_BASE, eDR_SLOW_MOVE_NEAR_BASE,
                 eDR_START_TOWARD_BALL);
}

bool DefenseAI::IsNearBaseAction() const {
  return IsAnyOf(CurAction, eDR_GIVEUP_BASE, eDR_FAST_MOVE_NEAR_BASE, eDR_SLOW_MOVE_NEAR_BASE, eDR_BASE_ROAMING,
                 eDR_START_TOWARD_BALL);
}

void DefenseAI::SetNumber(Param name, int value) { m_Player->parameter->SetParameterINT(name, value); }
void DefenseAI::SetNumber(E_PARAMETER_DEFENDER name, int value) { m_Player->parameter->SetParameterINT(name, value); }
int DefenseAI::GetNumber(Param name) const { return m_Player->parameter->GetParameterINT(name); }
void DefenseAI::SetFlag(Param name, bool value) { m_Player->parameter->SetParameterBOOL(name, value); }
void DefenseAI::SetFlag(E_PARAMETER_DEFENDER name, bool value) { m_Player->parameter->SetParameterBOOL(name, value); }
bool DefenseAI::GetFlag(Param name) const { return m_Player->parameter->GetParameterBOOL(name); }
void DefenseAI::Fire(Trigger trigger) { m_Player->parameter->SetParameterTRIGGER(trigger); }
void DefenseAI::ResetTriggers() { m_Player->parameter->DefenderResetAllTRIGGER(); }

void DefenseAI::FireAlone(Trigger trigger) {
  ResetTriggers();
  Fire(trigger);
}

void DefenseAI::ResetValue() {
  for (Flag flag : ValuesOf<Flag>()) {
    if (!IsAnyOf(flag, Flag::OnBaseStepMotion, Flag::FensePlayDirect)) AddValue(flag, false);
  }
}

bool DefenseAI::FirstTime(Flag flag) { return !std::exchange(At(values, flag), true); }

void DefenseAI::ShowErrorMark() { game().gameInterface.OnShowExclamationError(m_Player); }

void DefenseAI::AddCurrentTurnErrorCount() {
  if (game().isNetworkGame()) Match::Instance::matchProtocol->OnSend_N_MATCH_DEFENDER_ERROR(m_Player->matchId().id);
  ++currentTurnErrorCount;
}

void DefenseAI::SetAction(DEFENSE_ACTION action, Vec3 vTargetPos, float fDestTime, DEFENSE_ACTION beforeAction) {
  if (!m_Player || !m_Player->playerObject) return;
  if (CurAction == eDR_RUN_CATCH_THROW_BALL &&
      !IsAnyOf(action, eDR_BASE_RUN_AND_STEP, eDR_BASE_RUN_AND_TAG, eDR_NONE)) {
    return;
  }
  BeforeAction = beforeAction;
  if (CheckCatchFailType(beforeAction) && beforeAction != eDR_JUMP_CATCH_MISS) game().gameCamera.SetAfterError(true);
  bool isStillDown = !IsInFielder() && CurAction == eDR_DIVING_MISS && beforeAction != eDR_DIVING_MISS;
  if (isStillDown && action == eDR_OUTFIELDER_JUST_FOLLOW) return;

  OnExitAction();
  ResetValue();
  PushNextAction(eDR_NONE, Vec3{0}, kNoEnd);
  CurAction = action;
  OrigPosition = FootPosition();
  TargetPosition = Flat(vTargetPos);
  StartTime = now();
  ReachTime = fDestTime;
  m_ThrowCheckTick = 0;

  if (action == eDR_NONE) {
    AssignBase(Base::None);
    PushThrowAction(eDR_NONE, Vec3{0}, Base::None, 0);
  } else if (IsAnyOf(action, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY, eDR_BASE_COVER_SLOW_DOWN,
                     eDR_BASE_SLOW_WALK_COVER)) {
    // The planner reads these before the play has started.
    AimAtBase();
    MyBase = ActionBase;
    ReachTime = CoverArrivalTime();
  }
  if (Play || action == eDR_NONE) OnEnterAction();
}

void DefenseAI::PushNextAction(DEFENSE_ACTION action, Vec3 vTargetPos, float fDestTime) {
  NextAction = action;
  NextTargetPos = vTargetPos;
  NextTime = fDestTime;
}

void DefenseAI::QueueWait(float delay) { PushNextAction(eDR_CATCH_BALL_DELAY_WAIT, TargetPosition, ReachTime + delay); }

bool DefenseAI::TryNextAction() {
  if (NextAction == eDR_NONE) return false;
  SetAction(NextAction, NextTargetPos, NextTime, CurAction);
  return true;
}

void DefenseAI::NextActionOrWatch() {
  if (!TryNextAction()) SetAction(eDR_JUST_LOOK_THE_BALL);
}

void DefenseAI::PushThrowAction(DEFENSE_ACTION action, Vec3 vTargetPos, Base throwTargetBase, float fDestTime) {
  ThrowAction = action;
  ThrowTargetPos = vTargetPos;
  ThrowTargetBase = throwTargetBase;
  ThrowTime = fDestTime;
}

bool DefenseAI::TryThrowAction() {
  if (ThrowAction == eDR_NONE || !m_Player->playerObject) return false;
  ActionBase = ThrowTargetBase;
  SetAction(ThrowAction, ThrowTargetPos, ThrowTime, CurAction);
  PushThrowAction(eDR_NONE, Vec3{0}, ThrowTargetBase, 0);
  return true;
}

void DefenseAI::OnExitAction() {
  if (CurAction == eDR_OUTFIELDER_JUST_FOLLOW) ResetMove();
}

void DefenseAI::OnEnterAction() {
  SetupHeadLookAt();
  switch (CurAction) {
    case eDR_NONE:
      ResetValue();
      BodyRotation_Home();
      forced = {};
      ReserveDirectionAction = eDR_NONE;
      return ResetMove();
    case eDR_PITCHER_LOOK_THE_BALL:
    case eDR_PITCHER_CATCHER_DELAY:
    case eDR_THROW_BALL_DELAY_STEP:
    case eDR_CATCHER_LOOK_THROW_TARGET:
      return;

    // Watching and stopping.
    case eDR_JUST_LOOK_THE_BALL:
      ResetMove();
      [[fallthrough]];
    case eDR_BASE_ROAMING:
      AddValue(Flag::Ready);
      ReachTime = StartTime;
      return SetupStandTurn(true);
    case eDR_GIVEUP:
      ResetMove();
      TargetPosition = SetVectorDist(OrigPosition, TargetPosition, (ReachTime - StartTime) * DefenseRunSpeed());
      return;
    case eDR_GIVEUP_BASE:
      AddValue(Flag::Ready);
      ReachTime = StartTime + 1.5f;
      StopRun(StopMotion::LastStep);
      return TurnToward(m_Manager->BallCatchTargetPosition() - FootPosition(), 1);
    case eDR_SLOW_DOWN:
      return StartStep(StepMotion::Front);
    case eDR_SLOW_DOWN_STOP:
      return StopRun(StopMotion::Plain);

    // The batted ball.
    case eDR_START_TOWARD_BALL:
      AimAtReachablePoint();
      StartRun();
      return MoveAccelerated();
    case eDR_CATCH_FLY_BALL:
    case eDR_MUF_FLY_BALL:
      SetUpFlyCatch();
      SetFlag(Param::CatchFail, CurAction == eDR_MUF_FLY_BALL);
      return MoveAccelerated();
    case eDR_DIVING_CATCH_FLY_BALL:
    case eDR_DIVING_CATCH_GROUND_BALL:
      return EnterDivingCatch();
    case eDR_CATCH_LINEDRIVE_FLY_BALL:
    case eDR_CATCH_LINEDRIVE_GROUND_BALL:
    case eDR_CATCH_LINEDRIVE_MISS:
      return EnterLineDriveCatch();
    case eDR_JUMP_CATCH:
      SetUpJumpCatch();
      return MoveAccelerated();
    case eDR_RUNNING_CATCH_GROUND_BALL:
      return EnterRunningGroundCatch();
    case eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL:
      SetUpGroundCatch();
      return MoveAccelerated();
    case eDR_FUMBLE_TUNNEL:
      SetUpGroundCatch();
      SetFlag(Param::CatchFail, true);
      return MoveStraight();
    case eDR_DIVING_MISS:
      return EnterDivingMiss();
    case eDR_JUMP_CATCH_MISS:
      return EnterJumpMiss();
    case eDR_RUNNING_CATCH_GROUND_BALL_MISS:
      return EnterRunningMiss();
    case eDR_CATCH_BALL_DELAY_WAIT:
      m_ThrowCheckTick = now();
      return;
    case eDR_CATCH_BALL_DELAY_STEP:
      m_ThrowCheckTick = now();
      if (!Match::Utility::IsFloor_NotCheckFromSky(ExtendVector(OrigPosition, TargetPosition, 0.5f))) {
        PullTargetBack(0.5f);
      }
      return MoveStraight();

    // The outfield.
    case eDR_OUTFIELDER_HOMERUN_FOLLOW:
      return EnterHomerunFollow();
    case eDR_OUTFIELDER_JUST_FOLLOW:
      return EnterJustFollow();
    case eDR_OUTFIELDER_FENSEPLAY_FOLLOW:
      return EnterFencePlayFollow();
    case eDR_FENCE_PLAY_TRACKING:
      return EnterFenceTracking();
    case eDR_FENCE_PLAY_CATCH:
      ResetTriggers();
      TurnToward(TargetPosition - FootPosition(), 0.2f);
      SetUpRunningGroundCatch(ReachTime);
      return MoveStraight();
    case eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL:
      return EnterFenceRebound();
    case eDR_FENCE_JUMP_CATCH:
    case eDR_FENCE_JUMP_CATCH_FAIL:
    case eDR_FENCE_JUMP_CATCH_GIVEUP:
      return EnterFenceJump();
    case eDR_PITCHER_BACKUP:
      return EnterPitcherBackup();
    case eDR_RELAY:
      return EnterRelay();
    case eDR_HOME_CUT_MAN:
      return EnterHomeCutMan();
    case eDR_CATCH_BACKUP:
      return EnterCatchBackup();

    // The bases.
    case eDR_BASE_FAST_COVER:
    case eDR_BASE_FAST_COVER_WITHOUT_DELAY:
    case eDR_BASE_COVER_SLOW_DOWN:
    case eDR_BASE_SLOW_WALK_COVER:
      return EnterBaseCover();
    case eDR_BASE_REACHING:
      return EnterBaseReaching();
    case eDR_BASE_REACH_END:
      return EnterBaseReachEnd();
    case eDR_ON_BASE:
      if (BeforeAction == eDR_BASE_REACH_END) SetupStandTurn(true);
      AddValue(Flag::Ready);
      ReachTime = StartTime;
      MyBase = ActionBase;
      return;
    case eDR_BASE_CLEAR:
      return EnterBaseClear();
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      return EnterMoveNearBase();
    case eDR_TAG:
      return EnterTag();
    case eDR_BASE_RUN_AND_STEP:
      return EnterRunAndStep();
    case eDR_BASE_STEP:
      return EnterBaseStep();
    case eDR_BASE_RUN_AND_TAG:
      return EnterRunAndTag();

    // Throws.
    case eDR_THROW_BALL:
      return EnterThrow();
    case eDR_CATCH_THROW_BALL:
      return EnterCatchThrow();
    case eDR_MOVE_CATCH_THROW_ERROR_BALL:
      return EnterWideThrowCatch();
    case eDR_JUMP_CATCH_THROW_ERROR_BALL:
      return EnterHighThrowCatch();
    case eDR_RUN_CATCH_THROW_BALL:
      return EnterRunCatchThrow();

    // After the play.
    case eDR_END_RETURN:
      return SetUpEndReturn();
    case eDR_GO_DUGOUT:
      return EnterGoDugout();
    case eDR_1B_SITUATION_END_THROW:
      return Fire(Trigger::SituationEnd);
    case eDR_1B_CATCH_GO_DUGOUT:
      ReserveDirectionAction = eDR_NONE;
      ReachTime = StartTime + Const::Base_Catch_Inning_End_Delay;
      if (baseCatchType == E_DEF_BASE_CATCH_TYPE_NEW::BASECATCH_7) {
        ReserveDirectionTime = StartTime + Const::Go_Dugout_Start_Max_Time;
      }
      return;
  }
}

void DefenseAI::OnUpdateAction() {
  UpdateHeadLookAt();
  UpdateCatch();
  UpdateRunAndStop();
  UpdateThrow();
  UpdateBaseStep();

  const bool isOver = now() > ReachTime;
  switch (CurAction) {
    case eDR_GIVEUP:
      if (isOver && FirstTime(Flag::Stop)) {
        ResetMove();
        StopRun(StopMotion::Plain);
      }
      break;
    case eDR_PITCHER_CATCHER_DELAY:
      if (isOver) TryNextAction();
      break;
    case eDR_BASE_FAST_COVER:
    case eDR_BASE_FAST_COVER_WITHOUT_DELAY:
      if (isOver) return SetAction(eDR_BASE_REACHING);
      [[fallthrough]];
    case eDR_BASE_COVER_SLOW_DOWN:
    case eDR_BASE_SLOW_WALK_COVER:
      if (!bStart && now() >= StartTime) SetUpBaseCover();
      break;
    case eDR_BASE_REACHING:
      if (isOver) SetAction(eDR_BASE_REACH_END);
      break;
    case eDR_BASE_REACH_END:
      if (isOver) SetAction(eDR_ON_BASE, Vec3{0}, kNoEnd, CurAction);
      break;
    case eDR_ON_BASE: {
      UpdateStandTurn();
      bool awaitsThrow = m_Manager->ThrowTargetPlayer == role() || forced.action == eDR_CATCH_THROW_BALL;
      if (!awaitsThrow && DefenseAIUtility::SomeoneOnBase(MyBase)) SetAction(eDR_BASE_CLEAR);
      break;
    }
    case eDR_BASE_CLEAR:
    case eDR_JUST_LOOK_THE_BALL:
    case eDR_GIVEUP_BASE:
    case eDR_BASE_ROAMING:
      UpdateStandTurn();
      break;
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      if (isOver) SetAction(eDR_BASE_ROAMING, Vec3{0}, kNoEnd, CurAction);
      break;
    case eDR_CATCH_BALL_DELAY_WAIT:
    case eDR_CATCH_BALL_DELAY_STEP:
      if (isOver) Update_CheckMoveRunner();
      break;
    case eDR_SLOW_DOWN:
      if (GroundDistance(FootPosition(), TargetPosition) < 3 && FirstTime(Flag::Stop)) {
        m_Player->parameter->ResetParameterTRIGGER(Trigger::StartStep);
        Fire(Trigger::Wait);
      }
      break;
    case eDR_1B_SITUATION_END_THROW:
      if (isOver && FirstTime(Flag::Ready) && game().ballMgr.ballType == BallType::CatchBall) {
        game().ballMgr.CatchTheBall(m_Player->playerThrowHand);
      }
      break;
    case eDR_1B_CATCH_GO_DUGOUT:
      if (isOver && FirstTime(Flag::Stop)) {
        AimAtDugout();
        SetUpGoDugout(true);
      }
      break;
    default:
      break;
  }
}

void DefenseAI::Update_CheckMoveRunner() {
  const Match::Team& team = *game().defenseTeam;
  if (m_Manager->Recheck_Throw || !(team.isAI() || team.autoDefThrow()) || now() <= m_ThrowCheckTick) return;
  m_ThrowCheckTick = now() + Const::Throw_Check_Tick;
  if (m_Manager->ThrowTargetPlayer == ePP_NONE && ThrowAction == eDR_NONE && !runners().IsEnableTurnEnd()) {
    m_Manager->MakeDefenseSenario_ThrowBall();
  }
}

void DefenseAI::Update_ReserveAction() {
  if (IsAnyOf(ReserveDirectionAction, eDR_END_RETURN, eDR_GO_DUGOUT) && now() > ReserveDirectionTime) {
    ResetMove();
    SetAction(ReserveDirectionAction);
    ReserveDirectionAction = eDR_NONE;
  }
  if (now() > forced.startTime) UpdateForcedAction();
}

void DefenseAI::UpdateForcedAction() {
  const bool hasJustErred = IsCatchFailType() && m_Manager->CatchErrorPlayerPosition == role();
  switch (forced.action) {
    case eDR_RELAY:
    case eDR_BASE_FAST_COVER:
      if (hasJustErred) ShowErrorMark();
      [[fallthrough]];
    case eDR_GIVEUP_BASE:
    case eDR_BASE_FAST_COVER_WITHOUT_DELAY:
    case eDR_FAST_MOVE_NEAR_BASE:
    case eDR_SLOW_MOVE_NEAR_BASE:
      AssignBase(forced.base);
      return StartForcedAction();
    case eDR_RUNNING_CATCH_GROUND_BALL:
      if (hasJustErred) ShowErrorMark();
      ResetMove();
      TellRunnersOfLooseBall(HitKind::None);
      AssignBase(Base::None);
      return StartForcedAction();
    case eDR_OUTFIELDER_JUST_FOLLOW:
      if (IsCatchFailType()) ShowErrorMark();
      return StartForcedAction();
    case eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL:
      AssignBase(Base::None);
      break;
    case eDR_CATCH_THROW_BALL:
      if (CurAction == eDR_BASE_FAST_COVER) return;
      break;
    case eDR_1B_SITUATION_END_THROW:
      break;
    case eDR_BASE_RUN_AND_STEP:
    case eDR_BASE_RUN_AND_TAG:
      AssignBase(forced.base);
      StartForcedAction();
      m_Manager->CatchType =
          CurAction == eDR_BASE_RUN_AND_STEP ? BALL_CATCH_TYPE::BaseStep : BALL_CATCH_TYPE::BaseStep_Tag;
      m_Manager->ThrowTargetPlayer = ePP_NONE;
      return;
    default:
      return;
  }
  ResetMove();
  ResetTriggers();
  StartForcedAction();
}

void DefenseAI::StartForcedAction() {
  SetAction(forced.action, forced.targetPos, forced.targetTime, CurAction);
  forced = {};
}

void DefenseAI::Event_RunnerRun(int TargetBase) {
  if (TargetBase >= 2 && ToInt(MyBase) == TargetBase - 1) {
    if (CurAction == eDR_GIVEUP_BASE) SetAction(eDR_SLOW_MOVE_NEAR_BASE);
    return;
  }
  if (TargetBase != ToInt(MyBase) || !IsNearBaseAction()) return;
  Ref<PlayerAIAttack> runner = m_Manager->GetBaseAheadRunner(MyBase);
  if (!IsAlive(runner) || runner->isBaseReach) return;
  if (MyBase == Base::Base1 && runner->runState() != E_RUN_STATE::Return1B) return;

  ActionBase = MyBase;
  if (auto cover = CoverForRunner()) {
    SetAction(*cover);
    forced = {};
  }
}

/// How he goes to his base now that a runner is coming; nothing while the batted ball leaves him time.
std::optional<DEFENSE_ACTION> DefenseAI::CoverForRunner() {
  if (m_Manager->m_CatchType_ForJudge != BALL_CATCH_TYPE::Hitball) return eDR_BASE_FAST_COVER_WITHOUT_DELAY;
  if (!IsOutfielder(m_Manager->m_CatchPlayer_ForJudge)) {
    bool meansToStayOff =
        IsAnyOf(forced.action, eDR_GIVEUP_BASE, eDR_FAST_MOVE_NEAR_BASE, eDR_SLOW_MOVE_NEAR_BASE, eDR_BASE_ROAMING);
    if (CurAction == eDR_START_TOWARD_BALL && meansToStayOff) return eDR_BASE_FAST_COVER_WITHOUT_DELAY;
  } else if (IsAnyOf(MyBase, Base::Base2, Base::Base3)) {
    if (IsAnyOf(CurAction, eDR_GIVEUP_BASE, eDR_SLOW_MOVE_NEAR_BASE)) return eDR_FAST_MOVE_NEAR_BASE;
    if (CurAction == eDR_START_TOWARD_BALL && forced.action != eDR_FAST_MOVE_NEAR_BASE) {
      forced = {.action = eDR_FAST_MOVE_NEAR_BASE, .startTime = ReachTime, .base = MyBase};
    }
  }
  return {};
}

void DefenseAI::Event_BallThrow() {
  if (IsRealBase(MyBase)) Event_RunnerRun(ToInt(MyBase));
}

void DefenseAI::Event_BallCatch(BALL_CATCH_TYPE catchType, HitKind hitBallCatchType) {
  Event_BallThrow();
  if (catchType != BALL_CATCH_TYPE::Hitball) return;

  const bool isFlyOut = IsCaughtInTheAir(hitBallCatchType);
  switch (CurAction) {
    case eDR_OUTFIELDER_JUST_FOLLOW:
    case eDR_SLOW_DOWN:
      if (isFlyOut && info().isThreeOuts()) return;
      if (isFlyOut && game().playerMgr.GetAliveRunnerCount() == 0) return ReserveAction_AfterRandomTime(eDR_END_RETURN);
      return SetAction(CurAction == eDR_SLOW_DOWN ? eDR_JUST_LOOK_THE_BALL : eDR_SLOW_DOWN_STOP);
    case eDR_OUTFIELDER_FENSEPLAY_FOLLOW:
      return GetReadyToBackUp();
    case eDR_BASE_FAST_COVER:
    case eDR_BASE_COVER_SLOW_DOWN:
      if (IsCaughtInTheInfieldAir(hitBallCatchType)) Event_BaseCoverSlowDown(eDR_SLOW_MOVE_NEAR_BASE);
      return;
    default:
      if (isFlyOut && info().isThreeOuts()) ReserveAction_AfterRandomTime(eDR_GO_DUGOUT);
  }
}

void DefenseAI::Event_BaseCoverSlowDown(DEFENSE_ACTION applyAction) {
  if (!IsAnyOf(CurAction, eDR_FAST_MOVE_NEAR_BASE, eDR_BASE_FAST_COVER) || forced.action == eDR_CATCH_THROW_BALL)
    return;
  bool isBatterAsGoodAsOut = ActionBase == Base::Base1 && m_Manager->HitBallCatchType == HitKind::EasyInfieldFly;
  if (IsAlive(m_Manager->GetBaseAheadRunner(ActionBase)) && !isBatterAsGoodAsOut) return;
  ResetMove();
  MyBase = ActionBase;
  SetAction(applyAction);
}
