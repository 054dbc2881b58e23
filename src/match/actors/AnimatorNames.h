#pragma once

// The players' animation controllers have a parameter for each of these members. Names with a leading n are ints, with
// b bools and with t triggers.

/// Parameters of the batter and the runners.
GAME_ENUM(E_PARAMETER_ATTACKER, int, nSwingType, nHitCancelType, bReady, bSwing, bHit, bBunt, bHitCancel, bRunner,
          nReachType, nLeadReturnType, bMoveComplete, bSteal, bStealReady, bOut, bMoveCast, tSlowMove, tWalkMove,
          nSituationType, nSituationDetailType, bChangeInning, bTagupCancel, tTurn, tMove, tSituation, tBuntHit, tHit,
          tLeadReturn, tRunCastMove, bHRDerby, Value_1)

/// Parameters of the pitcher, the catcher and the fielders.
GAME_ENUM(E_PARAMETER_DEFENDER, int, nCommonType, nCommonDetailType, bSituation, bPitcherThrow, bPitcherHold, bHit,
          nPitcherThrowType, bPitcherDefense, bCatcherCatch, bCatcherCatchCast, bCatcherCatchEnd, tSituationP,
          tSituationC, tSituationD, bHomerunDerbyMode, TOTAL)

/// Triggers by which the fielding AI starts a motion.
GAME_ENUM(E_DEF_ANIMATOR_TRIGGER, int, Wait, StartTurn, Ready, StartRun, StartStep, StopRun, StartCatch, StartThrow,
          WaitBaseCatch, StartBaseCatch, StartBaseTagWait, StartBaseTag, TouchBase, RunCatchThrow, PitcherWait,
          StartPitcherHold, StartStealSituation, StartPitcherLookHitBall, StartCatchFail, ThrowReady, StartCheckRunner,
          SituationEnd, StartTagCatchWait, LookHitBall, Max)

/// Values by which the fielding AI chooses a motion.
GAME_ENUM(E_DEF_ANIMATOR_PARAM, int, TurnType, RunType, StepType, StopRunType, CatchType, SpecialCatchEnd, CatchFail,
          StepCatch, StepCatchEndType, ThrowType, BaseCatchType, TouchBaseType, RunCatchThrowType, BaseCatchEndMotion,
          JumpCatchThrowBall, FastBaseCatch, RunBlend, SituationEndType, ChangeRunToFront, TagCatchWaitType,
          LookHitBallType, WaitToRestType, StepBlend, Pitcher, Catcher)

/// Parameters of the umpires.
GAME_ENUM(E_PARAMETER_JUDGE, int, tSO, tStrike, tBall, tFoul, tHit, tOut_Normal, tOut_Dynamic, tSafe_Normal,
          tSafe_Dynamic, tMove, bMoveComplete, bThrow, bLeft)

/// The bool that mirrors a fielder's motions.
constexpr std::string_view kLeftHandParameter = "LeftHand";

/// What the batter and the runners act out before, between and after the plays, such as an entrance or a celebration:
/// the values of `nSituationType`.
GAME_ENUM(E_BATTER_SITUATION, int, None, Admission, BB, HBP, HR, SO, WALKOFF_HIT, WALKOFF_RUN, WALKOFF_HOMERUN,
          R_HR = 10, R_WALKOFF, R_CHANGE, R_STEAL)

// The same for the pitcher, the catcher and the other fielders: the values of `nCommonType`.
GAME_ENUM(E_PITCHER_SITUATION, int, None, Admission, Change, SO, Win, Tire, HR, WALKOFF_WIN, WALKOFF_DRAW)
GAME_ENUM(E_CATCHER_SITUATION, int, None, Win, Change, So, Rest, IBB, WALKOFF_WIN)
GAME_ENUM(E_DEFENDER_SITUATION, int, None, Change)

/// Where the catcher catches a pitch: in one of nine areas in and around the strike zone or, if the name begins with
/// `Ex`, outside them. Left and right are the pitcher's, so left is towards first base.
GAME_ENUM(E_CATCHER_CATCH_AREA, int, None, TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight,
          ExTopLeft, ExTop, ExTopRight, ExLeft, ExRight, ExBottomLeft, ExBottom, ExBottomRight)

/// The paths of the animation states that the code starts directly, without a trigger.
namespace StatePath {

constexpr std::string_view kBatterWait = "ATTACKER.BATTER.B_HIT_WAIT.HIT_WAIT";
constexpr std::string_view kBatterOpens = "ATTACKER.BATTER.B_READY.OPEN";
constexpr std::string_view kBuntStart = "ATTACKER.BATTER.B_BUNT.START";
constexpr std::string_view kRunnerWait = "ATTACKER.RUNNER.R_WAIT.WAIT";
constexpr std::string_view kOutAtFirst = "ATTACKER.RUNNER.R_REACH.1B_OUT";
constexpr std::string_view kCatcherWait = "DEFENDER.CATCHER.C_WAIT.HD_wait";
constexpr std::string_view kPlateUmpireWait = "JUDGEMENT.Process.CH_basic";
constexpr std::string_view kBaseUmpireWait = "JUDGEMENT.Process.JD_basic";

}  // namespace StatePath
