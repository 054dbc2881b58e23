#include "match/fielding/DefenseAIUtility.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;
using Level = E_BASE_COVER_LEVEL;
using enum E_BASE_COVER_LEVEL;

namespace DefenseAIUtility {
namespace {

/// How urgently each base has to be covered.
struct Needs {
  Level first, second, third, home;
};

Needs NeedsFor(const DefenseAIManager& planner) {
  const Ref<PlayerAIAttack> onFirst = runners().GetRunner(ePP_RUNNER_1B), onSecond = runners().GetRunner(ePP_RUNNER_2B),
                            onThird = runners().GetRunner(ePP_RUNNER_3B);
  auto comes = [&](const Ref<PlayerAIAttack>& runner, Base base) {
    return runner && (runner->play().isForce || planner.GetBaseAheadRunner(base) == runner);
  };
  // After the catch, a runner who was stealing has to go back to his base. A fielder covers it, to put him out there.
  auto behind = [](const Ref<PlayerAIAttack>& runner, Level otherwise) {
    return runner && runner->play().isSteal ? HARD_TO_BASE : otherwise;
  };
  switch (planner.play().HitBallCatchType) {
    case HitKind::HardInfieldFly:
    case HitKind::InfieldLineDrive:
    case HitKind::EasyInfieldGround:
    case HitKind::HardInfieldGround:
    case HitKind::InfieldGroundHit:
      return {
          HARD_TO_BASE,
          comes(onFirst, Base::Base2)             ? HARD_TO_BASE
          : onSecond && !onSecond->play().isForce ? HARD_TO_NEAR
                                                  : WALK_TO_NEAR,
          comes(onSecond, Base::Base3)          ? HARD_TO_BASE
          : onThird && !onThird->play().isForce ? HARD_TO_NEAR
                                                : NONE,
          onThird && (onThird->play().isForce || planner.play().CatchPlayerPosition == ePP_C) ? HARD_TO_BASE : NONE};
    case HitKind::EasyInfieldFly:
      return {behind(onFirst, WALK_TO_NEAR), behind(onSecond, onFirst || onSecond ? WALK_TO_NEAR : NONE),
              behind(onThird, onSecond || onThird ? WALK_TO_NEAR : NONE), onThird ? WALK_TO_NEAR : NONE};
    default:
      return {NONE, HARD_TO_NEAR, onFirst || onSecond ? HARD_TO_NEAR : WALK_TO_NEAR, WALK_TO_NEAR};
  }
}

bool IsIdle(const DefenseAI& fielder) { return fielder.task().CurAction == eDR_NONE; }
/// Positive if the fielder stands on the side of the field to which the ball goes.
float BallSide(const DefenseAI& fielder) { return fielder.Position().x * Info().ball.LRValue; }

/// The infielders who have no job yet.
class Infield {
 public:
  explicit Infield(const DefenseAIManager& planner) : free(planner.Fielders(ePP_P, ePP_SS)) {
    std::erase_if(free, [&](DefenseAI* ai) { return IsAnyOf(ai->role(), ePP_C, planner.play().CatchPlayerPosition); });
    crossesOver = std::abs(Info().ball.LRValue) > Const::Base_Same_Side_Check_Min_Angle &&
                  DistanceFromHome(planner.BallCatchTargetPosition()) > Const::Base_Same_Side_Check_Min_Dist;
  }

  DefenseAI* Take(DefenseAI* fielder) {
    std::erase(free, fielder);
    return fielder;
  }
  DefenseAI* TakeNearest(Vec3 point, bool mustBeIdle, float pitcherHandicap = Const::Pitcher_Base_Dist_Check_Margin) {
    std::vector<Entry> nearest = ByDistance(point, mustBeIdle, pitcherHandicap);
    return nearest.empty() ? nullptr : Take(nearest.front().fielder);
  }
  /// Chooses the nearest infielder to cover second base. If the ball goes far to one side, an infielder on the other
  /// side is chosen first, unless he is much farther away.
  DefenseAI* TakeForSecond(bool mustBeIdle) {
    std::vector<Entry> nearest = ByDistance(BasePos(Base::Base2), mustBeIdle, Const::Pitcher_Base_Dist_Check_Margin);
    if (nearest.empty()) return nullptr;
    const Entry* across = FindIf(nearest, [&](const Entry& entry) {
      return BallSide(*entry.fielder) <= 0 &&
             entry.distance < nearest.front().distance + Const::Base_Same_Side_Dist_Check_Margin;
    });
    return Take((crossesOver && across ? *across : nearest.front()).fielder);
  }

  std::vector<DefenseAI*> free;

 private:
  struct Entry {
    DefenseAI* fielder;
    float distance;
  };

  std::vector<Entry> ByDistance(Vec3 point, bool mustBeIdle, float pitcherHandicap) const {
    std::vector<Entry> entries;
    for (DefenseAI* fielder : free) {
      if (mustBeIdle && !IsIdle(*fielder)) continue;
      float handicap = fielder->role() == ePP_P ? pitcherHandicap : 0;
      entries.push_back({fielder, GroundDistance(fielder->Position(), point) + handicap});
    }
    std::ranges::stable_sort(entries, {}, &Entry::distance);
    return entries;
  }

  bool crossesOver;
};

void AfterHisTry(DefenseAI& fielder, DEFENSE_ACTION action) {
  fielder.ForceNextAction({.action = action,
                           .startTime = fielder.task().ReachTime + Const::Hit_Ball_Trace_Stop_Time,
                           .base = fielder.task().MyBase});
}

/// Sends the fielder towards the ball, and at the time `until` to his job.
void BreakForBall(const BallPhysics& ball, DefenseAI& fielder, float until, DEFENSE_ACTION job) {
  fielder.SetAction(eDR_START_TOWARD_BALL, PhysicsUtil::GetNearestPosition2(ball, fielder.Position()), until);
  fielder.ForceNextAction({.action = job, .startTime = until, .base = fielder.task().MyBase});
}

void SendRelayMan(DefenseAI& fielder) {
  fielder.AssignBase(Base::Relay);
  IsIdle(fielder) ? fielder.SetAction(eDR_RELAY) : AfterHisTry(fielder, eDR_RELAY);
}

/// The time at which a ground ball passes the pitcher, if it comes near, low and late enough for him to reach for it.
std::optional<float> TimeOfRollerPast(const BallPhysics& ball, const DefenseAI& pitcher) {
  // `kNear` and `kLow` are in metres, `kReachTime` is in seconds.
  constexpr float kNear = 3, kLow = 1, kReachTime = 0.35f;
  Vec3 point;
  float time;
  if (IsCaughtInTheAir(pitcher.manager()->play().HitBallCatchType) ||
      !PhysicsUtil::GetNearestPosition(ball, pitcher.Position(), point, time)) {
    return {};
  }
  bool isInReach = GroundDistance(pitcher.FootPosition(), point) < kNear && ball.GetPosition(time).y < kLow;
  return isInReach && time > Const::Default_CatcherPitcher_Delay + kReachTime ? std::optional(time) : std::nullopt;
}

void StandBy(const BallPhysics& ball, DefenseAI& fielder) {
  if (fielder.role() != ePP_P) {
    if (IsIdle(fielder)) BreakForBall(ball, fielder, Const::Hit_Ball_Trace_Time_Infield, eDR_GIVEUP_BASE);
  } else if (IsIdle(fielder)) {
    fielder.SetAction(eDR_PITCHER_LOOK_THE_BALL);
    if (auto time = TimeOfRollerPast(ball, fielder)) {
      return fielder.ForceNextAction(
          {.action = eDR_CATCH_LINEDRIVE_MISS, .startTime = Const::Default_CatcherPitcher_Delay, .targetTime = *time});
    }
    fielder.ForceNextAction({.action = eDR_GIVEUP_BASE, .startTime = Const::Hit_Ball_Trace_Stop_Time});
  } else {
    AfterHisTry(fielder, eDR_GIVEUP_BASE);
  }
}

void SendOutfield(const DefenseAIManager& planner, const BallPhysics& ball) {
  const bool isHomerun = Info().hitResult == Match::HitResult::Homerun;
  for (DefenseAI* fielder : planner.Fielders(ePP_LF, ePP_RF)) {
    if (!IsIdle(*fielder) || fielder->role() == planner.play().CatchPlayerPosition) continue;
    if (planner.play().HitBallCatchType == HitKind::HomeRun) {
      fielder->SetAction(eDR_OUTFIELDER_HOMERUN_FOLLOW, ball.GetImpactPosition(0),
                         isHomerun ? ball.GetBallBounceItem(0).GetOverFenceTime() : ball.GetImpactTime(0));
    } else {
      fielder->SetAction(eDR_OUTFIELDER_JUST_FOLLOW, planner.BallCatchTargetPosition(), planner.play().CatchTargetTime);
    }
  }
}

}  // namespace

bool SomeoneOnBase(Base base) {
  if (!IsAnyOf(base, Base::Base1, Base::Base2, Base::Base3)) return false;
  return std::ranges::any_of(Match::kAttackerRoles, [&](Role role) {
    Ref<PlayerAIAttack> runner = runners().GetRunner(role);
    return IsAlive(runner) && runner->runState() == StandingOn(base);
  });
}

void SelectBaseCoverPlayer(const BallPhysics& Ball) {
  const DefenseAIManager& planner = Game().defenseAIMgr;
  if (Info().isFoul) {
    for (DefenseAI* fielder : planner.Fielders()) {
      if (IsAnyOf(fielder->role(), ePP_C, planner.play().CatchPlayerPosition)) continue;
      fielder->SetAction(fielder->role() == ePP_P ? eDR_PITCHER_LOOK_THE_BALL : eDR_JUST_LOOK_THE_BALL);
    }
    return;
  }

  const Needs needs = NeedsFor(planner);
  Infield infield(planner);
  bool isPlateOpen = needs.home == HARD_TO_BASE && planner.play().CatchPlayerPosition == ePP_C;
  DefenseAI* home = infield.Take(planner.GetDefensePlayer(isPlateOpen ? ePP_P : ePP_C).get());
  bool needsRelay = !Match::Utility::IsInFielder(planner.play().CatchPlayerPosition);
  DefenseAI* relay = needsRelay ? infield.TakeNearest(planner.BallCatchTargetPosition(), false) : nullptr;

  // Fielders are first chosen for the bases at which a play is expected.
  DefenseAI* third = needs.third == HARD_TO_BASE ? infield.TakeNearest(BasePos(Base::Base3), true) : nullptr;
  DefenseAI* second = needs.second == HARD_TO_BASE ? infield.TakeForSecond(true) : nullptr;
  DefenseAI* first =
      infield.TakeNearest(BasePos(Base::Base1), needs.first == HARD_TO_BASE, Const::Pitcher_1Base_Dist_Check_Margin);
  if (!second) second = infield.TakeForSecond(false);
  if (!third) third = infield.TakeNearest(BasePos(Base::Base3), false);

  if (relay) SendRelayMan(*relay);
  if (home)
    planner.holder() ? SetPlayerBaseCover(Ball, *home, Base::BaseH, needs.home)
                     : home->SetAction(eDR_JUST_LOOK_THE_BALL);
  if (third) SetPlayerBaseCover(Ball, *third, Base::Base3, needs.third);
  if (second) SetPlayerBaseCover(Ball, *second, Base::Base2, needs.second);
  if (first) SetPlayerBaseCover(Ball, *first, Base::Base1, needs.first);
  for (DefenseAI* spare : infield.free) StandBy(Ball, *spare);
  SendOutfield(planner, Ball);
}

void SetPlayerBaseCover(const BallPhysics& Ball, DefenseAI& Player, Base TargetBase, Level CoverLevel) {
  static constexpr std::array kActions{eDR_GIVEUP_BASE, eDR_SLOW_MOVE_NEAR_BASE, eDR_FAST_MOVE_NEAR_BASE,
                                       eDR_BASE_FAST_COVER_WITHOUT_DELAY};
  const DefenseAIManager& planner = *Player.manager();
  const DEFENSE_ACTION action = At(kActions, CoverLevel);
  Player.AssignBase(TargetBase);
  if (Player.role() == planner.play().CatchPlayerPosition) return;
  if (!IsIdle(Player)) return AfterHisTry(Player, action);

  if (TargetBase == Base::BaseH || BallSide(Player) < 0) {
    return Player.SetAction(CoverLevel == HARD_TO_BASE ? eDR_BASE_FAST_COVER : action);
  }
  if (CoverLevel == HARD_TO_BASE) return Player.SetAction(action);
  bool staysInTheInfield = Match::Utility::IsInFielder(planner.play().CatchPlayerPosition);
  float passes = staysInTheInfield ? 0 : Ball.GetZPosTime(DistanceFromHome(Player.Position()));
  BreakForBall(Ball, Player, passes > 0 ? passes : Const::Hit_Ball_Trace_Time_Infield, action);
}

}  // namespace DefenseAIUtility
