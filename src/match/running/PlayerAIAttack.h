#pragma once

#include "match/actors/PlayerAI.h"
#include "match/core/Bases.h"
#include "match/running/AttackerConst_No_TBL.h"
#include "match/running/RunningPlay.h"
#include "match/running/RunningTypes.h"

class AIHeadLookAt;
class AIRotator;
class AttackAIManager;
enum class E_PARAMETER_ATTACKER : int;

/// One leg of a run round the bases: along the base line, then a curve into the base.
struct S_Overrun {
  /// The point of the curve from `start` at `c`, 0 to 1.
  Vec3 CurvePoint(Vec3 start, float c) const;

  Vec3 vDst{0}, vMid{0};
  /// How far before `vDst` the curve begins; with 0 the whole leg is curved.
  float fDist = 0;
  float fTotal = 0;
};

/// The batter-runner or a runner: carries out the manager's orders, and decides by himself whether to try for one more
/// base. Others read the play that he keeps, and only he changes that. A pace is seconds per 100 metres.
class PlayerAIAttack : public PlayerAI, private RunningPlay {
 public:
  PlayerAIAttack();
  ~PlayerAIAttack() override;

  void Init(Match::Player& player) override;
  void UpdateFixedStep() override;
  void SetAttackerManager(AttackAIManager& manager);

  // What others read.
  const RunningPlay& play() const { return *this; }
  AttackStatus GetActionStatus() const { return actionStatus; }
  E_PLAYER_POSITION role() const;
  E_RUN_STATE runState() const;
  Vec3 position() const;
  float speedStat() const;
  float RemainTime() const;
  /// The ball at his base puts him out without a tag.
  bool isBaseCatchOutState() const { return isForce || isMustReturnBase; }
  bool isControl() const;
  /// The computer decides his running.
  bool isAI() const;
  /// On the ground plane.
  static float GetDist(Vec3 src, Vec3 dst);

  // Where he is sent.
  /// With `bExcept` the current status is entered anew.
  void SetActionStatus(AttackStatus status, bool bExcept = false);
  /// Unless `bFix`, he runs there leg by leg: `nextBase` is the goal and `targetBase` the end of this leg.
  void SetTargetBase(int nTargetBase, bool bFix);
  void SetNextBase(int nBase) { nextBase = nBase; }
  void GoOneBaseFarther();
  void SetRunDirection(bool forward) { isBack = !forward; }
  /// Whether he rounds the bases on curves.
  void SetOverrunPath(bool isCurved) { isOverrunMove = isCurved; }
  /// He is given this base and may not run on.
  void Award(int base);
  /// He walks back to a base that he has run past.
  void WalkTo(Vec3 target, float seconds);

  // How far he may go.
  void SetForce(bool isForced) { isForce = isForced; }
  void AllowRun() { isEnableRun = isEnableOverRun = true; }
  /// He stops at the base that he is running to.
  void ForbidOverRun() { isEnableOverRun = false; }
  /// Lets him run no farther than `nBase`.
  void EndBaseRun(int nBase, bool bPrevRunner);
  /// While he holds he watches the ball and may not advance.
  void SetCatchRunHold(bool hold);
  void SetMustReturn(bool mustReturn, bool isReadyToTagUp = false);
  void SetHalfWay(bool isBetweenBases) { isHalfWay = isBetweenBases; }
  void SetJudgeResultWait(bool waits) { isJudgeResultWait = waits; }

  // Leads and steals.
  void SetLeadPosition(float position);
  /// With a delay he sets off by himself; without one the status `steal` sends him.
  void PrepareSteal(float delay);
  /// True when he had not set off yet.
  bool CallOffSteal();
  void ReturnOnHold();

  // What he is judged.
  /// The umpire's call, before the out is counted.
  void SetOut(bool bOut);
  void SetSafeBase(int base) { safeBase = base; }
  /// Where he stands now.
  void SetSafe();
  void ForgetScore() { isScore = false; }
  /// Reports his arrival to the judge, or holds it back until the batter's fate is known.
  void CheckOnBaseReach();
  /// Notes that he has scored, once he is home and his run counts.
  void IsSuccessScore();

  // How he moves.
  void SetPlayerPosition(Vec3 pos, bool force);
  void SetDefaultPosition();
  void SetDefaultPositionBase();
  void SetPlayerRunState(E_RUN_STATE state);
  void SetPlayerLookAt(Vec3 pos);
  void SetLinearMove(Vec3 start, Vec3 target, bool bIgnoreLookat = false);
  /// Leaves `reachTime` as it is.
  void SetLinearMoveAny(Vec3 start, Vec3 target, bool bIgnoreLookat = false);
  void SetReachMotion(ReachType eType);
  void CheckBaseReachMotionDist();
  /// A throw or a tag is coming to his base.
  void SetThrowBaseReachMotion();
  void WatchBall(bool watch);
  void SetTurnEndTime_ForDefenseAI(float fTime);

  // The animation controller; a player without a model has none.
  bool GetFlag(E_PARAMETER_ATTACKER name) const;
  void SetFlag(E_PARAMETER_ATTACKER name, bool value);
  void SetNumber(E_PARAMETER_ATTACKER name, int value);
  void Fire(E_PARAMETER_ATTACKER trigger, bool resetOthers = true);

  // Decisions, which have consequences.
  /// Whether to try for the base after his target; when he may not, the men behind him stop as well.
  bool IsEnableRun();
  /// Turns back when the throw would beat him; false when he has no such choice.
  bool CheckRunBack2Throw();
  /// A throw to his base arrives in `fThrowTime` seconds: is it a close play?
  void IsCompete(float fThrowTime);

  // The rules of his own running, which only answer: see RunnerRules.cpp.
  /// His pace on the first leg, or with `bRun` on leg `expectedIndex`; -1 is the current one.
  float CalcRunnerSpeed(bool bRun, int expectedIndex = -1) const;
  bool IsEnableRunCheck(float fDist) const;
  /// Whether to go on from the base that he has just touched.
  bool IsEnableRunBaseReachChecher() const;
  bool CheckHitBallType2Overrun() const;
  enum class ExtraBase { Barred, TooLate, Open };
  /// What becomes of a try for the base after his target.
  ExtraBase JudgeExtraBase() const;
  // Whether he stands where the user's order to go on, or to return, is taken.
  bool IsEnableOverRun() const;
  bool IsEnableReturnRun() const;

  Ref<AIHeadLookAt> HeadLookComponent;
  std::unique_ptr<AIRotator> Rotator;

 private:
  void EnterStatus();
  void UpdateStatus();
  void UpdateStealDelay();
  void EnterWait();
  void Play(std::string_view state);
  void CompleteMove();
  bool isMoveOver() const;
  float DistanceTo(int base) const;
  void UpdateLinearMove();

  // Running.
  void EnterRun();
  /// True when this run is a steal that nobody had ordered.
  bool MarkSteal();
  void ChooseArrival();
  void UpdateRun();
  bool WantsNextBase();
  void PrepareArrival();
  void EnterReach();
  void PlayArrival();
  bool GoOnFromBase();
  void StopOnBase();
  void SetTurn();
  void EnterSteal();
  bool MayTurnBack() const;
  bool WouldBeThrownOut() const;
  void SetComepeteCamera();

  // Rounding the bases.
  void SetOverrunPathData(int nStartBase);
  void SetOverrunMove();
  void BeginCurve();
  void UpdateOverrunMove();
  float CurveParameter(float length) const;
  void ClearOverrunPath();

  // Arriving.
  ReachType reachType() const;
  ReachType StealSlide() const;
  void CheckReachMotionDist2Run();
  bool IsUseCastMotion() const;
  void SettleHeldRuns();
  void PlayBatterOut();
  /// Reports every arrival that was held back.
  void SetCompleteRunner();
  void ReportArrival();

  // Returning and leaving.
  void EnterReturnBase();
  void EnterHoldReturn();
  void UpdateReturnBase();
  void EnterHalfWay();
  void EnterMoveStop();
  void EnterLeadReturn();
  void UpdateLeadReturn();
  void EnterMoveDugout();
  void EnterWalkFromHome();
  void EnterWalk(float turnTime);
  void UpdateWalk();

  Ref<AttackAIManager> m_Manager;
  AttackStatus actionStatus = AttackStatus::none;
  /// How long the current move lasts.
  float reachTime = 0;
  /// His pace.
  float speed = 1;
  bool isEndMotion = false;
  // The walk that he has been sent on.
  Vec3 moveDst{0};
  float moveTime = 0;
  /// Bases still to pass before the last leg.
  int overrunCnt = 0;
  /// The arrival motion starts this far before the end of the move.
  float motionFadeDist = 0;
  float fStealDelayTime = 0, fStealTick = 0;
  bool checkreachDist = false;
  bool isOnceUpdate = false;
  bool isCompeteShown = false;

  /// A leg without a row in the table is empty, and is run straight.
  std::vector<std::optional<S_Overrun>> listOverRunMove;
  std::optional<S_Overrun> stOverrun;
  /// He rounds the bases on curves.
  bool isOverrunMove = false;
  bool isIgnoreOverrunMove = false;
  // Where and when the curve of this leg began.
  Vec3 overrunStartPos{0};
  float overrunTime = 0;
  /// The length of the curve; 0 while he is still on the base line.
  float fTotalDist = 0;
  std::array<float, AttackerConst_No_TBL::g_OverrunDistCheckSectionCount> listSection{};
};
