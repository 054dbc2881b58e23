#pragma once

#include "match/fielding/DefenseTypes.h"

/// What one fielder is doing, and what he will do next. He changes it himself, by the orders that he is given; all
/// others read it. Times are on the fielding clock.
struct FieldingTask {
  using Base = DEFENSE_ACTION_BASE;

  DEFENSE_ACTION CurAction = DEFENSE_ACTION::eDR_NONE;
  DEFENSE_ACTION BeforeAction = DEFENSE_ACTION::eDR_NONE;
  /// The base that he answers for, and the one that his action aims at.
  Base MyBase = Base::None, ActionBase = Base::None;
  /// Where his action began, and where it takes him.
  Vec3 OrigPosition{0}, TargetPosition{0};
  float StartTime = 0;
  /// When he gets to `TargetPosition`, or the action ends.
  float ReachTime = 0;

  /// What he does when a motion or a rule ends his action.
  struct NextStep {
    DEFENSE_ACTION NextAction = DEFENSE_ACTION::eDR_NONE;
    Vec3 NextTargetPos{0};
    float NextTime = 0;
  };
  NextStep next;
  /// An action that takes over from whatever he does once the clock has passed `startTime`.
  struct ForcedNextAction {
    DEFENSE_ACTION action = DEFENSE_ACTION::eDR_NONE;
    Vec3 targetPos{0};
    float startTime = kNoEnd;
    float targetTime = kNoEnd;
    Base base = Base::None;
  };
  ForcedNextAction forced;
  /// The throw, or the run to a base, that follows his catch.
  struct ThrowStep {
    DEFENSE_ACTION ThrowAction = DEFENSE_ACTION::eDR_NONE;
    Vec3 ThrowTargetPos{0};
    Base ThrowTargetBase = Base::None;
    float ThrowTime = 0;
  };
  ThrowStep throwStep;

  E_DEF_CATCH_TYPE_NEW CatchType = E_DEF_CATCH_TYPE_NEW::none;
  /// He takes the coming throw with a foot on his base.
  bool OnBaseCatch = false;
  /// When he can throw the ball that he is catching.
  float HitCatchDelayTime = 0;
  /// When he next looks at the runners while he has the ball.
  float m_ThrowCheckTick = 0;
  /// The planner's choice; without one he chooses by the distance.
  E_DEF_THROW_TYPE_NEW FastThrowMotion = E_DEF_THROW_TYPE_NEW::None;
  TAG_MOTION_TYPE TagType = TAG_MOTION_TYPE::TAG_1;

  /// What the runners took the ball for that he misses.
  HITBALL_CATCH_TYPE MyMissCatchType = HITBALL_CATCH_TYPE::None;
  int currentTurnErrorCount = 0;
};
