#pragma once

#include "match/fielding/DefenseTypes.h"

/// What one fielder is doing, and what he will do next. Only the fielder changes it, when he is given an order;
/// everybody else reads it. Times are in seconds since the play began.
struct FieldingTask {
  using Base = DEFENSE_ACTION_BASE;

  DEFENSE_ACTION CurAction = DEFENSE_ACTION::eDR_NONE;
  DEFENSE_ACTION BeforeAction = DEFENSE_ACTION::eDR_NONE;
  /// The base that the fielder covers, and the one at which his current action aims.
  Base MyBase = Base::None, ActionBase = Base::None;
  /// Where the fielder's action began, and where it takes him.
  Vec3 OrigPosition{0}, TargetPosition{0};
  float StartTime = 0;
  /// When the fielder gets to `TargetPosition`, or when his action ends.
  float ReachTime = 0;

  /// What the fielder does after his current action.
  struct NextStep {
    DEFENSE_ACTION NextAction = DEFENSE_ACTION::eDR_NONE;
    Vec3 NextTargetPos{0};
    float NextTime = 0;
  };
  NextStep next;
  /// An action that begins at `startTime`, whatever the fielder is doing then.
  struct ForcedNextAction {
    DEFENSE_ACTION action = DEFENSE_ACTION::eDR_NONE;
    Vec3 targetPos{0};
    float startTime = kNoEnd;
    float targetTime = kNoEnd;
    Base base = Base::None;
  };
  ForcedNextAction forced;
  /// The throw, or the run to a base, that follows the fielder's catch.
  struct ThrowStep {
    DEFENSE_ACTION ThrowAction = DEFENSE_ACTION::eDR_NONE;
    Vec3 ThrowTargetPos{0};
    Base ThrowTargetBase = Base::None;
    float ThrowTime = 0;
  };
  ThrowStep throwStep;

  E_DEF_CATCH_TYPE_NEW CatchType = E_DEF_CATCH_TYPE_NEW::none;
  /// True if the fielder catches the coming throw with a foot on his base.
  bool OnBaseCatch = false;
  /// When the fielder can throw the ball that he is catching.
  float HitCatchDelayTime = 0;
  /// When a fielder with the ball looks at the runners again.
  float m_ThrowCheckTick = 0;
  /// The motion that the planner (`DefenseAIManager`) has chosen for the throw; with `None` it depends on the distance.
  E_DEF_THROW_TYPE_NEW FastThrowMotion = E_DEF_THROW_TYPE_NEW::None;
  TAG_MOTION_TYPE TagType = TAG_MOTION_TYPE::TAG_1;

  /// The kind of catch that the runners expect from a fielder who is going to miss the ball.
  HITBALL_CATCH_TYPE MyMissCatchType = HITBALL_CATCH_TYPE::None;
  int currentTurnErrorCount = 0;
};
