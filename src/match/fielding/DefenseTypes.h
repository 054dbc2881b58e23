#pragma once

// The numbers of these enumerations are used by the animation controllers and in messages, so they must not change.

/// A time that never comes, or that is not known yet. The times of fielding are in seconds since the play began.
constexpr float kNever = std::numeric_limits<float>::max();
/// The end time of an action without an end.
constexpr float kNoEnd = -1;

/// What a fielder is doing.
GAME_ENUM(DEFENSE_ACTION, int, eDR_NONE, eDR_PITCHER_LOOK_THE_BALL, eDR_JUST_LOOK_THE_BALL, eDR_GIVEUP, eDR_GIVEUP_BASE,
          eDR_OUTFIELDER_HOMERUN_FOLLOW, eDR_PITCHER_CATCHER_DELAY, eDR_CATCH_FLY_BALL, eDR_DIVING_CATCH_FLY_BALL,
          eDR_CATCH_LINEDRIVE_FLY_BALL, eDR_JUMP_CATCH, eDR_DIVING_CATCH_GROUND_BALL, eDR_RUNNING_CATCH_GROUND_BALL,
          eDR_CATCH_LINEDRIVE_GROUND_BALL, eDR_CATCH_GROUND_BALL_REACH_BEFORE_BALL, eDR_DIVING_MISS,
          eDR_JUMP_CATCH_MISS, eDR_CATCH_LINEDRIVE_MISS, eDR_RUNNING_CATCH_GROUND_BALL_MISS, eDR_MUF_FLY_BALL,
          eDR_FUMBLE_TUNNEL, eDR_PITCHER_BACKUP, eDR_OUTFIELDER_JUST_FOLLOW, eDR_OUTFIELDER_FENSEPLAY_FOLLOW, eDR_RELAY,
          eDR_HOME_CUT_MAN, eDR_BASE_FAST_COVER, eDR_BASE_FAST_COVER_WITHOUT_DELAY, eDR_BASE_COVER_SLOW_DOWN,
          eDR_BASE_REACHING, eDR_BASE_REACH_END, eDR_BASE_CLEAR, eDR_FAST_MOVE_NEAR_BASE, eDR_SLOW_MOVE_NEAR_BASE,
          eDR_BASE_ROAMING, eDR_ON_BASE, eDR_START_TOWARD_BALL, eDR_FENCE_PLAY_TRACKING, eDR_FENCE_PLAY_CATCH,
          eDR_FENCE_PLAY_CATCH_REACH_BEFORE_BALL, eDR_FENCE_JUMP_CATCH, eDR_FENCE_JUMP_CATCH_FAIL,
          eDR_FENCE_JUMP_CATCH_GIVEUP, eDR_CATCH_BALL_DELAY_WAIT, eDR_CATCH_BALL_DELAY_STEP, eDR_CATCH_BACKUP,
          eDR_BASE_SLOW_WALK_COVER, eDR_THROW_BALL, eDR_THROW_BALL_DELAY_STEP, eDR_CATCH_THROW_BALL,
          eDR_MOVE_CATCH_THROW_ERROR_BALL, eDR_JUMP_CATCH_THROW_ERROR_BALL, eDR_TAG, eDR_BASE_RUN_AND_STEP,
          eDR_BASE_STEP, eDR_BASE_RUN_AND_TAG, eDR_RUN_CATCH_THROW_BALL, eDR_CATCHER_LOOK_THROW_TARGET, eDR_SLOW_DOWN,
          eDR_SLOW_DOWN_STOP, eDR_END_RETURN, eDR_GO_DUGOUT, eDR_1B_SITUATION_END_THROW, eDR_1B_CATCH_GO_DUGOUT)

/// The place that a fielder covers or throws to; `Relay` and `CutMan` are places between the outfield and a base.
GAME_ENUM(DEFENSE_ACTION_BASE, int, None, Base1, Base2, Base3, BaseH, Relay, CutMan)

GAME_ENUM(DEFENSE_SITUATION, int, None, Pitcher_Hold, Runner_Steal, In_Play)

/// How a batted ball is fielded. With `InfieldGroundHit`, an infielder gets the ball too late for an out.
GAME_ENUM(HITBALL_CATCH_TYPE, int, None, EasyInfieldFly, HardInfieldFly, InfieldLineDrive, EasyOutfieldFly_Short,
          EasyOutfieldFly_Long, HardOutfieldFly, BatterFlyOut = HardOutfieldFly, EasyInfieldGround, HardInfieldGround,
          InfieldGroundHit, OutfieldHit_Short, OutfieldHit_Long, HomeRun)

/// The ball that a fielder catches: a batted ball, a throw or a pitch. With `BaseStep` and `BaseStep_Tag` he has it
/// already, and carries it to a base.
GAME_ENUM(BALL_CATCH_TYPE, int, None, Hitball, ThrowBall, BaseStep, BaseStep_Tag, PitcherThrowBall, ThrowBall_Error)

/// The catch motions: a family times 100, plus the variant.
GAME_ENUM(E_DEF_CATCH_TYPE_NEW, int, none, NORMAL1 = 101, NORMAL2, NORMAL3, NORMAL4, NORMAL5, DOUBLE_STEP1 = 201,
          DOUBLE_STEP2, DOUBLE_STEP3, DOUBLE_STEP4, DOUBLE_STEP5, DOUBLE_STEP6, STEP1 = 301, STEP2, STEP3, STEP4, STEP5,
          STEP6, STEP7, STEP8, STEP9, STAND1 = 401, STAND2, STAND4 = 404, SIDE_STEP1 = 501, SIDE_STEP2, SIDE_STEP3,
          DIVING1 = 601, DIVING2, DIVING3, HAND = 701, BACK_STEP1 = 801, BACK_STEP2, SLIDING1 = 901, SIDE_SLIDE1 = 1001,
          SIDE_SLIDE2, LINEDRIVE1 = 1101, LINEDRIVE2, LINEDRIVE3, LINEDRIVE4, LINEDRIVE5, LINEDRIVE6, LINEDRIVE7,
          LINEDRIVE8, JUMP = 1201, FENSE_JUMP1 = 1301, FENSE_JUMP2)

/// The throwing motions, numbered in the same way.
GAME_ENUM(E_DEF_THROW_TYPE_NEW, int, None, THROW_NORMAL1 = 101, THROW_HALFSTEP1 = 201, THROW_HALFSTEP2, THROW_HALFSTEP3,
          THROW_HALFSTEP4, THROW_HALFSTEP5, THROW_ONESTEP1 = 301, THROW_ONESTEP2, THROW_ONESTEP3, THROW_ONESTEP4,
          THROW_ONESTEP5, THROW_ONESTEP4_2, THROW_BACKSIDE1 = 401, THROW_BACKSIDE2, THROW_SIDESTEP1 = 501,
          THROW_SIDESTEP3 = 503, THROW_TOSS2 = 602, THROW_TOSS3, THROW_TOSS4, THROW_TOSS5, THROW_TOSS6,
          THROW_TOSS8 = 608, THROW_TOSS9, THROW_TOSS10, THROW_TOSS11, THROW_TURN1 = 701, THROW_TURN3 = 703, THROW_TURN4,
          THROW_BASESTEP = 801, THROW_DOUBLESTEP1 = 901, THROW_KNEE1 = 1001, THROW_KNEE2, THROW_HAND1 = 1101,
          THROW_EASY = 1201, THROW_EASY2, THROW_STANDUP1 = 1301, THROW_STANDUP2, THROW_BASEJUMP1 = 1401,
          THROW_JUGGLE1 = 1501)

/// The motions with which a fielder on a base, or a relay man, catches a throw.
GAME_ENUM(E_DEF_BASE_CATCH_TYPE_NEW, int, CATCH_RELAY, BASECATCH_2 = 2, BASECATCH_3, BASECATCH_4, BASECATCH_5,
          BASECATCH_7 = 7, BASECATCH_8, BASECATCH_11 = 11, BASECATCH_12, BASECATCH_13, BASECATCH_14)
/// The motions with which a running fielder catches a throw.
GAME_ENUM(E_DEF_RUN_CATCH_THROW_TYPE, int, RUN_CATCH_THROW_FRONT = 1, RUN_CATCH_THROW_BACKHAND,
          RUN_CATCH_THROW_FOREHAND, RUN_CATCH_THROW_BACKHAND2, RUN_CATCH_THROW_FOREHAND2)

/// On which side of his body, and how high, a fielder meets the ball. The forehand is the side of the glove.
GAME_ENUM(BALL_CATCH_DIRECTION, int, None, Front, Back, ForeHand, BackHand, Front_ForeHand, Front_BackHand,
          Back_ForeHand, Back_BackHand)
GAME_ENUM(BALL_CATCH_HEIGHT, int, Ground, Low, Front, High, TooHigh)
/// How a fielder runs to where he catches a fly ball.
GAME_ENUM(BALL_CATCH_MOVE_TYPE, int, SlowDown, FullSpeedStop, FullSpeed, Direct)

/// What a receiver does after he has caught a throw on the run.
GAME_ENUM(MOVE_CATCH_TYPE, int, None, Step, Tag)
GAME_ENUM(THROW_ERROR_TYPE, int, None, LeftRight, High, Juggle)
GAME_ENUM(TAG_MOTION_TYPE, int, TAG_1 = 1, TAG_2, TAG_3, TAG_4, TAG_5, TAG_6)
/// The phases of a tag.
GAME_ENUM(BASE_TAG_TYPE, int, None, Base_Tag_Action_Start, Base_Tag_Wait, Base_Tag, Base_Tag_Cancel)
GAME_ENUM(DOUBLE_PLAY_TRY_LEVEL, int, NONE, FIRST_OUT_POSSIBLE, SECOND_OUT_POSSIBLE, POSSIBLE)
/// How urgently a fielder goes to the base that he covers.
GAME_ENUM(E_BASE_COVER_LEVEL, int, NONE, WALK_TO_NEAR, HARD_TO_NEAR, HARD_TO_BASE)
GAME_ENUM(RunnerBallJudgmentTiming, int, OnHit, OnBound, OnCatch, OnThrow)

/// Flags of a fielder's current action. Most of them say that he has already begun a certain part of it, such as the
/// catch or the throw.
GAME_ENUM(DefenseValueType, int, Run, Catch, Throw, Stop, Tag, Ready, SlowDown, ErrorCatch, OnBaseStepMotion,
          OnCatchMotion, RunThrowCatch, FensePlayDirect)

/// How an outfielder plays a ball that comes off the fence.
struct DefenseFencePlay {
  /// True if the outfielder is too far from the fence to stop in front of it, and turns to the ball while running.
  bool DirectCatch = false;
  float FirstStopTime = 0;
  float CatchStartTime = 0;
  float CatchReachTime = 0;
  float CatchTime = 0;
};

template <class E>
  requires std::is_enum_v<E>
constexpr bool IsAnyOf(E value, std::same_as<E> auto... choices) {
  return ((value == choices) || ...);
}

constexpr bool IsRealBase(DEFENSE_ACTION_BASE base) {
  return base >= DEFENSE_ACTION_BASE::Base1 && base <= DEFENSE_ACTION_BASE::BaseH;
}
constexpr bool IsCutOff(DEFENSE_ACTION_BASE base) { return base > DEFENSE_ACTION_BASE::BaseH; }

constexpr bool IsCaughtInTheAir(HITBALL_CATCH_TYPE type) {
  return type >= HITBALL_CATCH_TYPE::EasyInfieldFly && type <= HITBALL_CATCH_TYPE::HardOutfieldFly;
}
constexpr bool IsCaughtInTheInfieldAir(HITBALL_CATCH_TYPE type) {
  return type >= HITBALL_CATCH_TYPE::EasyInfieldFly && type <= HITBALL_CATCH_TYPE::InfieldLineDrive;
}

/// True for an action that misses the ball, or that is an error.
constexpr bool CheckCatchFailType(DEFENSE_ACTION action) {
  return action >= DEFENSE_ACTION::eDR_DIVING_MISS && action <= DEFENSE_ACTION::eDR_FUMBLE_TUNNEL;
}
