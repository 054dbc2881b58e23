#pragma once

#include "match/actors/PlayerAI.h"
#include "match/core/Bases.h"
#include "match/running/AttackerConst_No_TBL.h"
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

/// What a runner remembers of one play, until he waits for the next.
struct RunningPlay {
  /// Where a forced runner has to go; -1 for none.
  int mustBase = -1;
  /// Bases still to pass before the last leg.
  int overrunCnt = 0;
  /// The arrival motion starts this far before the end of the move.
  float motionFadeDist = 0;

  bool isBack = false;
  bool isOut = false;
  bool isHalfWay = false;
  bool isSteal = false;
  bool bStealDelay = false;
  float fStealDelayTime = 0;
  /// He returns on a pick-off throw.
  bool isHoldreturn = false;
  bool isTagUpReady = false;
  bool isCompete = false;
  /// His base counts only once the catch has been judged.
  bool isJudgeResultWait = false;
  bool isMustReturnBase = false;
  bool isEnableRun = true;
  bool isEnableOverRun = true;
  bool isCatchRunHold = false;
  bool isLimitRun = false;
};

/// The batter-runner or a runner: carries out the manager's orders, and decides by himself whether to try for one more
/// base. Bases count 0 (the batter's box) to 4 (home); a pace is seconds per 100 metres.
class PlayerAIAttack : public PlayerAI, public RunningPlay {
 public:
  PlayerAIAttack();
  ~PlayerAIAttack() override;

  void Init(Match::Player& player) override;
  void UpdateFixedStep() override;
  void SetAttackerManager(AttackAIManager& manager);

  /// With `bExcept` the current status is entered anew.
  void SetActionStatus(AttackStatus status, bool bExcept = false);
  AttackStatus GetActionStatus() const { return actionStatus; }

  /// Unless `bFix`, he runs there leg by leg: `nextBase` is the goal and `targetBase` the end of this leg.
  void SetTargetBase(int nTargetBase, bool bFix);
  void SetNextBase(int nBase) { nextBase = nBase; }
  void SetRunDirection(bool forward) { isBack = !forward; }
  /// Lets him run no farther than `nBase`.
  void EndBaseRun(int nBase, bool bPrevRunner);
  void SetLeadPosition(float position);
  /// While he holds he watches the ball and may not advance.
  void SetCatchRunHold(bool hold);
  void WatchBall(bool watch);
  void SetTurnEndTime_ForDefenseAI(float fTime);

  void SetPlayerPosition(Vec3 pos, bool force);
  void SetDefaultPosition();
  void SetDefaultPositionBase();
  void SetPlayerRunState(E_RUN_STATE state);
  void SetPlayerLookAt(Vec3 pos);
  void SetLinearMove(Vec3 start, Vec3 target, bool bIgnoreLookat = false);
  /// Leaves `reachTime` as it is.
  void SetLinearMoveAny(Vec3 start, Vec3 target, bool bIgnoreLookat = false);
  /// On the ground plane.
  static float GetDist(Vec3 src, Vec3 dst);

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

  // The animation controller; a player without a model has none.
  bool GetFlag(E_PARAMETER_ATTACKER name) const;
  void SetFlag(E_PARAMETER_ATTACKER name, bool value);
  void SetNumber(E_PARAMETER_ATTACKER name, int value);
  void Fire(E_PARAMETER_ATTACKER trigger, bool resetOthers = true);

  // Decisions. Asking one may stop the runners behind.
  /// His pace on the first leg, or with `bRun` on leg `expectedIndex`; -1 is the current one.
  float CalcRunnerSpeed(bool bRun, int expectedIndex = -1) const;
  bool IsEnableRunCheck(float fDist) const;
  /// Whether to try for the base after his target.
  bool IsEnableRun();
  /// Whether to go on from the base that he has just touched.
  bool IsEnableRunBaseReachChecher() const;
  bool CheckHitBallType2Overrun() const;
  /// Turns back when the throw would beat him; false when he has no such choice.
  bool CheckRunBack2Throw();
  /// A throw to his base arrives in `fThrowTime` seconds: is it a close play?
  void IsCompete(float fThrowTime);
  // Whether he stands where the user's order to go on, or to return, is taken.
  bool IsEnableOverRun() const;
  bool IsEnableReturnRun() const;

  // Arrivals.
  void SetReachMotion(ReachType eType);
  void CheckBaseReachMotionDist();
  /// A throw or a tag is coming to his base.
  void SetThrowBaseReachMotion();
  /// The umpire's call, before the out is counted.
  void SetOut(bool bOut);
  /// Reports his arrival to the judge, or holds it back until the batter's fate is known.
  void CheckOnBaseReach();
  void IsSuccessScore();

  int startBase = 0;
  int targetBase = 0;
  int currentBase = 0;
  /// Where his arrival was last judged, and when, on the fielding clock.
  int safeBase = 0;
  float safeTime = 0;
  int nextBase = 0;

  /// How long the current move lasts.
  float reachTime = 0;
  /// His pace.
  float speed = 1;
  float leadEndPosition = 0;

  bool isForce = false;
  bool isBaseReach = false;
  bool isScore = false;
  /// He has not yet decided on this leg whether to go on.
  bool isCheckRun = true;
  bool isEndMotion = false;

  /// He rounds the bases on curves.
  bool isOverrunMove = false;
  /// The leg of this run, from 0.
  int overrunDataIndex = 0;

  // A walk that an animation state has prepared.
  Vec3 moveSrc{0}, moveDst{0};
  float moveTime = 0;
  bool useMoveRot = false;

  /// When his turn-around ends, on the fielding clock.
  float turnEndTimeForDefenseAI = 0;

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
  bool BeatsThrow(int base, float runTime) const;
  bool MayTurnBack() const;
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
  void EnterWalk(bool turn, float turnTime);
  void UpdateWalk();

  Ref<AttackAIManager> m_Manager;
  AttackStatus actionStatus = AttackStatus::none;
  float fStealTick = 0;
  bool checkreachDist = false;
  bool isOnceUpdate = false;
  bool isCompeteShown = false;

  /// A leg without a row in the table is empty, and is run straight.
  std::vector<std::optional<S_Overrun>> listOverRunMove;
  std::optional<S_Overrun> stOverrun;
  bool isIgnoreOverrunMove = false;
  // Where and when the curve of this leg began.
  Vec3 overrunStartPos{0};
  float overrunTime = 0;
  /// The length of the curve; 0 while he is still on the base line.
  float fTotalDist = 0;
  std::array<float, AttackerConst_No_TBL::g_OverrunDistCheckSectionCount> listSection{};
};
