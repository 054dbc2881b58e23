#pragma once

#include "league/MatchTypes.h"
#include "match/actors/AnimatorNames.h"
#include "match/actors/PlayerAI.h"
#include "match/fielding/DefenseMove.h"
#include "match/fielding/FielderMotions.h"
#include "match/fielding/FieldingTask.h"

class AIHeadLookAt;
class AIRotator;
class DefenseAIManager;

/// One fielder. The planner (`DefenseAIManager`) gives him an action with a place and a time; he turns it into moves,
/// turns and motions, and his motions call back at their key moments. Others read his task, and only he changes it.
class DefenseAI : public PlayerAI, private FieldingTask {
 public:
  using FieldingTask::Base, FieldingTask::ForcedNextAction;

  DefenseAI();
  ~DefenseAI() override;

  void Init(Match::Player& player) override;
  void UpdateFixedStep() override;
  /// Moves the fielder to where his current run has taken him.
  void UpdateMove();
  void SetDefenseManager(DefenseAIManager& manager);
  /// Empty until `SetDefenseManager` was called.
  const Ref<DefenseAIManager>& manager() const { return m_Manager; }
  /// The fielder's task, for everybody else to read.
  const FieldingTask& task() const { return *this; }
  /// Switches the fielder on or off. When he is switched on, he begins the action that he was given before.
  void SetPlay(bool play);

  // Actions.
  void SetAction(DEFENSE_ACTION action, Vec3 vTargetPos = Vec3{0}, float fDestTime = kNoEnd,
                 DEFENSE_ACTION beforeAction = DEFENSE_ACTION::eDR_NONE);
  /// Sets the action that follows the current one when a motion or a rule ends it.
  void PushNextAction(DEFENSE_ACTION action, Vec3 vTargetPos, float fDestTime);
  bool TryNextAction();
  void ForceNextAction(const ForcedNextAction& action) { forced = action; }
  void DelayForcedAction(float startTime) { forced.startTime = startTime; }
  void PushThrowAction(DEFENSE_ACTION action, Vec3 vTargetPos, Base throwTargetBase, float fDestTime);
  bool TryThrowAction();
  /// Lets the fielder take his last steps after a throw.
  void StartThrowDelayAction();
  /// Sends the fielder back to his place (`eDR_END_RETURN`) or to the dugout (`eDR_GO_DUGOUT`) after a short time.
  void ReserveAction_AfterRandomTime(DEFENSE_ACTION Action, bool bCallOnSpecialEnd = false);
  void AssignBase(Base base) { MyBase = ActionBase = base; }
  /// Sets the base at which the fielder's next action aims; the base that he has to cover stays the same.
  void SetActionBase(Base base) { ActionBase = base; }
  /// Sets what kind of catch the runners expect from a fielder who is going to miss the ball.
  void SetMissCatchType(HITBALL_CATCH_TYPE type) { MyMissCatchType = type; }
  void AddCurrentTurnErrorCount();
  /// Forgets what the fielder did in the last play.
  void Reset();

  // What happens elsewhere on the field.
  void Event_RunnerRun(int TargetBase);
  void Event_BallThrow();
  void Event_BallCatch(BALL_CATCH_TYPE catchType, HITBALL_CATCH_TYPE hitBallCatchType);
  void Event_BaseCoverSlowDown(DEFENSE_ACTION applyAction);

  // Catching, tagging and throwing.
  void Set_CatchType(E_DEF_CATCH_TYPE_NEW motion, float fTargetTime);
  void SetOnBaseCatch(bool onBase) { OnBaseCatch = onBase; }
  /// Sets when the fielder can throw the ball that he is catching; `kNever` until that is known.
  void SetThrowReady(float time) { HitCatchDelayTime = time; }
  // These set the times at which a tag begins, and at which the glove touches the runner.
  void StartTagAt(float time) { StartTime = time; }
  void TagAt(float time) { ReachTime = time; }
  /// True when it is time for the fielder with the ball to look at the runners again; after that it is false for a
  /// short while.
  bool ChecksThrowAgain();
  void SetThrowMotion(E_DEF_THROW_TYPE_NEW motion) { FastThrowMotion = motion; }
  void AimThrow(Vec3 target) { TargetPosition = target; }
  void SetupThrow(float fAngle, float fSpeed, THROW_ERROR_TYPE Error);
  /// Turns the fielder towards his target while he takes the ball out of his glove.
  void GatherForThrow(float seconds);
  /// Releases the ball, `fForceTimeDiff` seconds late.
  void ThrowBall(float fForceTimeDiff = 0);
  E_DEF_THROW_TYPE_NEW Decide_Throw_Motion() const;

  // The flags of the current action. A new action clears all but `OnBaseStepMotion` and `FensePlayDirect`.
  void AddValue(DefenseValueType type, bool value = true) { At(values, type) = value; }
  bool GetValue(DefenseValueType type) const { return At(values, type); }
  void ResetValue();
  void ResetMove() { moves.Reset(); }

  E_PLAYER_POSITION role() const;
  Vec3 Position() const;
  /// The fielder's position on the ground.
  Vec3 FootPosition() const;
  bool IsInFielder() const;
  bool IsCatchFailType() const { return CheckCatchFailType(CurAction); }
  bool IsBaseCoveringAction() const;
  float RemainTime() const { return ReachTime - now(); }
  float defenseStat() const;
  float fencePlaySkill() const;
  /// Seconds that the fielder needs to turn after a ball that comes off the fence.
  float FencePlayDelay() const;
  /// In metres a second.
  float DefenseRunSpeed() const;
  /// The fielder's speed, in metres a second, when he follows a ball that he cannot catch.
  float SlowMoveSpeed() const { return DefenseRunSpeed() * 0.8f; }
  float fThrowSpeed() const;
  /// The farthest distance, in metres, that the fielder throws without a relay man.
  float directThrowLimit() const;
  /// Seconds that the fielder needs to reach full speed.
  float AccelTime() const;
  /// The time at which the fielder has run `fDist` metres, if he set out when his action began.
  float Calc_ReachTime_WithAccelerate(float fDist, std::optional<float> fAccelTime = {}) const;
  /// How many metres the fielder runs in `fReachTime` seconds from a standing start.
  float Calc_ReachDist_WithAccelerate(float fReachTime) const;

  // These say on which side of the fielder a direction lies: one of four sides, one of eight, or forehand or backhand.
  BALL_CATCH_DIRECTION Is_Forehand_Or_BackHand_Or_Front_Or_Back(Vec3 direction) const;
  BALL_CATCH_DIRECTION Is_Forehand_Or_BackHand_Or_Front_Or_Back_New(Vec3 direction) const;
  BALL_CATCH_DIRECTION Is_Forehand_Or_BackHand(Vec3 direction) const;

  // These turn the fielder at once, without a motion.
  void LookAtPosition(Vec3 vPos);
  void BodyRotation_Home() { LookAtPosition(Vec3{0}); }
  void BodyRotation_TargetPos() { LookAtPosition(TargetPosition); }
  void BodyRotation_180TargetPos();
  void BodyRotation_BallOrCatcher() { LookAtPosition(BallOrHolderPos()); }

  // Values and triggers of the fielder's animation controller.
  void SetNumber(E_DEF_ANIMATOR_PARAM name, int value);
  void SetNumber(E_PARAMETER_DEFENDER name, int value);
  int GetNumber(E_DEF_ANIMATOR_PARAM name) const;
  void SetFlag(E_PARAMETER_DEFENDER name, bool value);
  bool GetFlag(E_DEF_ANIMATOR_PARAM name) const;
  void SetFlag(E_DEF_ANIMATOR_PARAM name, bool value);
  void Fire(E_DEF_ANIMATOR_TRIGGER trigger);
  /// Fires the trigger, and cancels all others to which the controller has not responded yet.
  void FireAlone(E_DEF_ANIMATOR_TRIGGER trigger);

  Ref<AIHeadLookAt> HeadLookComponent;
  std::unique_ptr<AIRotator> Rotator;

 private:
  enum class Gaze { Ahead, AtBall, OverShoulder };
  /// How an action begins, and where the fielder looks during it. Without `enter` he only waits.
  struct Beginning {
    DEFENSE_ACTION action;
    void (DefenseAI::*enter)();
    Gaze gaze;
  };
  static const Beginning kBeginnings[];

  float now() const;
  void OnExitAction();
  void OnEnterAction();
  void OnUpdateAction();
  void Update_ReserveAction();
  void UpdateForcedAction();
  void StartForcedAction();
  void Update_CheckMoveRunner();
  /// Sets the flag; true if it was not set before.
  bool FirstTime(DefenseValueType flag);
  /// After the current action, the fielder holds the ball and waits.
  void QueueWait(float delay);
  void NextActionOrWatch();
  void ShowErrorMark();
  bool IsNearBaseAction() const;
  std::optional<DEFENSE_ACTION> CoverForRunner();

  // Waiting and watching.
  void EnterNone();
  void EnterWatching();
  void EnterGiveUp();
  void EnterGiveUpBase();
  void EnterSlowDown();
  void EnterSlowDownStop();
  void UpdateWaiting();

  // Running and turning.
  Vec3 way() const { return TargetPosition - OrigPosition; }
  /// The earliest time at which the fielder can be at his target.
  float ArrivalTime() const { return Calc_ReachTime_WithAccelerate(Magnitude(way())); }
  /// Shortens the fielder's run to what he can cover until `ReachTime`.
  void AimAtReachablePoint();
  /// These shift the point to which the fielder runs: nearer to his start, or to his left as he runs.
  void PullTargetBack(float metres);
  void ShiftTargetLeft(float metres);
  void SetMove(const DefenseMove& move) { moves.SetMove(move, now()); }
  void MoveStraight();
  void MoveAccelerated();
  void RunTrigger(RunMotion motion);
  void StartRun(bool bFrontRun = false);
  void StartRunAndStop(std::optional<RunMotion> runType = {});
  void StartWalk();
  void StartStep(StepMotion motion);
  void StopRun(StopMotion motion, bool alone = false);
  void SetRunBlend(float blend);
  float CalcRunBlendValue() const;
  void StandStill();
  void ResetTriggers();
  void TurnToward(Vec3 direction, float seconds, float delay = -1);
  void UpdateRunAndStop();
  void StopAtTarget();
  void SetupStandTurn(bool bForce);
  void UpdateStandTurn();
  Vec3 GetTurnTargetPos() const;
  Vec3 BallOrHolderPos() const;
  void StartLooking(Gaze gaze);
  void UpdateHeadLookAt();
  void LookAtLeadRunner();
  void SetHeadLook(bool isOn);
  /// Says on which of four sides `direction` lies for somebody who looks towards `facing`; front and back each span
  /// `frontAngle` degrees.
  BALL_CATCH_DIRECTION SideOf(Vec3 direction, Vec3 facing, float frontAngle) const;
  Vec3 facing() const;
  bool isLeftHand() const;
  bool IsForehand(Vec3 direction) const { return Is_Forehand_Or_BackHand(direction) == BALL_CATCH_DIRECTION::ForeHand; }

  // Playing the batted ball.
  void SetMissMotion(MissMotion motion);
  void EnterStartTowardBall();
  void EnterFlyCatch();
  E_DEF_CATCH_TYPE_NEW PlaceForRunningFlyCatch(BALL_CATCH_HEIGHT height);
  void ComeOutOfPitch();
  void EnterGroundCatch();
  void SetGroudCatchType(float fCatchTime, bool bReverseDir);
  void SetUpRunningGroundCatch(float fBallReachTime);
  E_DEF_CATCH_TYPE_NEW PlaceForLowBall();
  E_DEF_CATCH_TYPE_NEW PlaceForHighBounce();
  void EnterJumpCatch();
  void StartRunAndCatch_GoFirst();
  void EnterDivingCatch();
  /// These say whether the ball passes the fielder on his forehand or on his backhand; the second gives `Front` for a
  /// ball hit right at him.
  BALL_CATCH_DIRECTION GetBallCatchLR(float fTime) const;
  BALL_CATCH_DIRECTION GetBallCatchLRCenter(float fTime) const;
  void EnterLineDriveCatch();
  void AimAtLooseBall();
  void EnterRunningGroundCatch();
  void EnterDivingMiss();
  void EnterJumpMiss();
  void EnterRunningMiss();
  void EnterHoldBall();
  void UpdateCatch();
  /// True once: in the fixed step in which the catching motion has to start, or `early` seconds before that.
  bool IsCatchDue(float early = 0);
  /// Lets an outfielder stop at the fence and wait until the ball comes off it.
  void AwaitRebound();
  void UpdateFlyCatch();
  void UpdateFlyCatchFail();
  void SettleUnderFly(float turnTime);
  void SlowDownUnderFly();
  void UpdateStopAndCatch();
  void UpdateStopAndCatch_FensePlay();
  void UpdateMiss();
  void TellRunnersOfLooseBall(HITBALL_CATCH_TYPE missedType);

  // Outfielders, relay men, and fielders who back up a throw.
  void EnterHomerunFollow();
  void EnterJustFollow();
  void EnterFencePlayFollow();
  void GetReadyToBackUp();
  void EnterFenceTracking();
  void EnterFenceCatch();
  void EnterFenceRebound();
  void AimGloveAtRebound();
  void EnterFenceJump();
  void EnterPitcherBackup();
  void EnterRelay();
  void EnterHomeCutMan();
  void EnterCatchBackup();
  void RunToBackUp();

  // At the bases.
  void AimAtBase();
  float CoverArrivalTime() const;
  void EnterBaseCover();
  void SetUpBaseCover();
  void EnterBaseReaching();
  void EnterBaseReachEnd();
  void EnterOnBase();
  void EnterBaseClear();
  void EnterMoveNearBase();
  void StartNearBaseRun();
  void EnterTag();
  void Set_TagType();
  void EnterRunAndStep();
  void EnterBaseStep();
  void EnterRunAndTag();
  void UpdateBaseStep();
  void UpdateBaseCover();

  // Throwing, and catching a throw.
  void EnterThrow();
  void UpdateThrow();
  void DoInstantThrow();
  float ReleaseHeight(float handHeight) const;
  void EnterCatchThrow();
  void TimeCatchOnBase();
  void TimeCatchInTheOpen();
  void SetBaseCatchType(E_DEF_BASE_CATCH_TYPE_NEW motion);
  void FaceThrower();
  void EnterWideThrowCatch();
  /// Lets the receiver take his last steps towards a wide throw, so that the ball does not jump into his glove.
  void ReachForWideThrow();
  void EnterHighThrowCatch();
  void EnterRunCatchThrow();
  void UpdateThrowCatch();

  // Leaving the field.
  void EnterEndReturn();
  void EnterEndThrow();
  void EnterCatchGoDugout();
  void UpdateLeaving();
  void EnterGoDugout();
  void AimAtDugout();
  void WalkOff(E_DEF_ANIMATOR_TRIGGER trigger, int motion);
  void SetUpGoDugout(bool isFirstBaseCatch);
  void SetupPitcherInningEnd();
  void SetupCatcherInningEnd();
  std::optional<float> DugoutDelayAfterCatch(bool bCallOnSpecialEnd) const;

  Ref<DefenseAIManager> m_Manager;
  bool Play = false;
  /// The time at which the motion of a catch, or of the stop at the end of a run, starts.
  float MotionStartTime = 0;
  float BaseReachTime = 0;
  /// The action that `ReserveAction_AfterRandomTime` has set for the end of the play.
  DEFENSE_ACTION ReserveDirectionAction = DEFENSE_ACTION::eDR_NONE;
  float ReserveDirectionTime = 0;

  DefenseMoveController moves;
  std::array<bool, ToInt(DefenseValueType::FensePlayDirect) + 1> values{};
  /// True once the fielder has set out to cover a base.
  bool bStart = false;
  RunMotion RunType = RunMotion::Front;
  MissMotion missMotion = MissMotion::Jump;
  BALL_CATCH_MOVE_TYPE BallCatchMoveType = BALL_CATCH_MOVE_TYPE::SlowDown;
  E_DEF_BASE_CATCH_TYPE_NEW baseCatchType = E_DEF_BASE_CATCH_TYPE_NEW::CATCH_RELAY;
  /// How the ball will leave the fielder's hand.
  struct Release {
    float m_fThrowAngle = 0, m_fThrowSpeed = 0;
    THROW_ERROR_TYPE ThrowError = THROW_ERROR_TYPE::None;
  };
  Release release;
};
