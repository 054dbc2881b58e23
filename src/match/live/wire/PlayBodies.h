#pragma once

#include "match/core/Bases.h"
#include "match/core/GameInfo.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/live/wire/WireForm.h"
#include "match/physics/tables/BallDataTBL.h"
#include "match/running/RunningTypes.h"

// Messages by which one phone tells the other what it has decided during a pitch and the play that follows. Their
// values are checked, because the opponent may send anything.
namespace Match::Msg {

using Role = E_PLAYER_POSITION;

constexpr bool IsFielderOrNobody(Role role) { return role <= Role::ePP_DEF_MAX; }
/// In messages, the batter and the runners are identified by the base on which they stood at the pitch.
constexpr int IndexOf(Role runner) { return ToInt(runner) - ToInt(Role::ePP_BATTER); }
constexpr Role RunnerAt(int index) { return Role(ToInt(Role::ePP_BATTER) + index); }
constexpr bool IsRunnerIndex(int index) { return index >= 0 && index <= IndexOf(Role::ePP_RUNNER_3B); }

struct Steals : StealBaseInfo {
  void Fields(auto& io) {
    constexpr float kLongestDelay = 10;
    for (float* delay : {&stealDelayTime1Bto2B, &stealDelayTime2Bto3B, &stealDelayTime3BtoHome}) {
      io(*delay);
      io.Check(std::abs(*delay) < kLongestDelay, "no such steal");
    }
    io(steal1Bto2B, steal2Bto3B, steal3BtoHome);
  }
};

/// A pitch, or a pick-off throw.
struct Pitch {
  void Fields(auto& io) {
    Flight(io);
    Kind(io);
  }
  void Flight(auto& io) { io(pitchID, ballSpeed, ballMovement, releaseRate, throwForce, pitchPos); }
  void Kind(auto& io) {
    io(pitchRelease);
    int base = ToInt(holdBase);
    io.Bytes(base);
    holdBase = base < ToInt(BaseType::Base_H) ? BaseType(base) : BaseType::Max;
    io(isWalk);
    io.Check(isPickOff() || canBeThrown(), "no such pitch");
  }

  bool isPickOff() const { return holdBase != BaseType::Max; }
  bool canBeThrown() const {
    constexpr float kFastest = 0.1f, kSlowest = 5, kMostMovement = 10;
    return ballSpeed > kFastest && ballSpeed < kSlowest && std::abs(ballMovement) < kMostMovement &&
           BallDataTBL::GetBallData(pitchID, false);
  }

  int pitchID = 0;
  float ballSpeed = 0, ballMovement = 0, releaseRate = 0, throwForce = 0;
  Vec2 pitchPos{0};
  PitchRelease pitchRelease = PitchRelease::Max;
  BaseType holdBase = BaseType::Max;
  /// True for an intentional walk.
  bool isWalk = false;
};

/// The pitch and the steals that both phones are to play.
struct Throw {
  void Fields(auto& io) {
    pitch.Flight(io);
    steals.Fields(io);
    pitch.Kind(io);
  }

  Pitch pitch;
  Steals steals;
};

/// The count after an intentional walk was ordered: three balls, so that one more pitch walks the batter.
struct WalkCount {
  void Fields(auto& io) {
    io(decreaseStamina);
    io.Bytes(strikeCount, ballCount);
  }

  bool decreaseStamina = false;
  int strikeCount = 0, ballCount = 0;
};

struct Leads {
  void Fields(auto& io) {
    constexpr float kHalfWay = 14;
    io(distance);
    io.Check(std::ranges::max(distance) < kHalfWay, "no such lead");
  }

  /// Metres by which the runners on first, second and third lead; 0 for no lead.
  std::array<float, 3> distance{};
};

struct Formation {
  void Fields(auto& io) { io(formationId); }

  int formationId = 0;
};

struct Bunt {
  void Fields(auto& io) { io(isBuntReady, buntType); }

  bool isBuntReady = false;
  BuntType buntType = BuntType::Left;
};

/// What each fielder does about a batted ball.
struct FieldingPlan {
  struct Job {
    void Fields(auto& io) {
      io(role, action, time);
      io.Check(IsFielderOrNobody(role), "no such fielder");
    }

    Role role = Role::ePP_NONE;
    DEFENSE_ACTION action = DEFENSE_ACTION::eDR_NONE;
    float time = 0;
  };

  void Fields(auto& io) {
    io(HitBallCatchType);
    catcher.Fields(io);
    misplayer.Fields(io);
    io(FumblePlayer, actions, reachTimes);
    io.Check(IsFielderOrNobody(FumblePlayer), "no such fielder");
  }

  HITBALL_CATCH_TYPE HitBallCatchType = HITBALL_CATCH_TYPE::None;
  Job catcher, misplayer;
  Role FumblePlayer = Role::ePP_NONE;
  // The fielders' actions, from the pitcher to the right fielder; none for a fielder who covers a base.
  std::array<DEFENSE_ACTION, kFielderRoles.size()> actions{};
  std::array<float, kFielderRoles.size()> reachTimes{};
};

struct Swing {
  void Fields(auto& io) {
    io(ball.hitPos, ball.LHValue, ball.LRValue, ball.hitForce, hitIndicatorPos, swingType, errorLRDegeree,
       errorLHDegeree, errorPower, hitResult);
    plan.Fields(io);
    io(ball.hitSlice, ball.sliceAngle, ball.slicePoint);

    constexpr float kMost = 360, kHardest = 2000;
    for (float value : {ball.LHValue, ball.LRValue, errorLRDegeree, ball.sliceAngle, ball.slicePoint}) {
      io.Check(std::abs(value) <= kMost, "no such batted ball");
    }
    io.Check(!isHit() || (ball.hitForce > 0 && ball.hitForce < kHardest), "no such batted ball");
  }

  /// True if the bat meets the ball. `GameInfo::IsHit` alone does not tell, because it is also true for a bunt that
  /// misses with two strikes.
  bool isHit() const { return GameInfo::IsHit(swingType) && hitResult >= HitResult::FlyOut; }

  BattedBall ball;
  Vec2 hitIndicatorPos{0};
  SwingType swingType = SwingType::None;
  float errorLRDegeree = 0;
  uint8_t errorLHDegeree = 0, errorPower = 0;
  HitResult hitResult = HitResult::None;
  FieldingPlan plan;
};

/// How the pitch or the batted ball ended.
struct Call {
  void Fields(auto& io) { io(hitResult); }

  HitResult hitResult = HitResult::None;
};

/// A runner and the base to which he is going.
struct RunnerState {
  void Fields(auto& io) {
    io.Bytes(index);
    io(runState);
    io.Check(IsRunnerIndex(index), "no such runner");
  }

  int index = 0;
  E_RUN_STATE runState = E_RUN_STATE::None;
};

/// A runner who has reached a base. Only the server uses `currentBase`.
struct BaseReach {
  void Fields(auto& io) {
    runner.Fields(io);
    io.Bytes(currentBase);
    io.Check(currentBase <= kHomeBase, "no such base");
  }

  RunnerState runner;
  int currentBase = 0;
};

struct ChangeToBase {
  void Fields(auto& io) {
    runner.Fields(io);
    io(position);
  }

  RunnerState runner;
  Vec3 position{0};
};

struct DefenderThrow : ThrowOrder {
  void Fields(auto& io) {
    constexpr float kLongestWait = 30, kSteepest = 90, kFastest = 2000;
    io(throwPlayerRole, throwTargetRole, targetBase, targetPosition, fThrowStartTime, fThrowAngle, fThrowSpeed,
       MoveCatchType, ThrowError, fThrowTargetTime, bOpenBaseCatch);
    io.Check(IsFielderOrNobody(throwPlayerRole) && IsFielderOrNobody(throwTargetRole), "no such fielder");
    io.Check(std::abs(fThrowStartTime) < kLongestWait && std::abs(fThrowAngle) < kSteepest && fThrowSpeed > 0 &&
                 fThrowSpeed < kFastest,
             "no such throw");
  }
};

struct RunToBase : RunToBaseOrder {
  void Fields(auto& io) {
    io(playerRole, playerPos, TargetBase, fTargetTime, fDelay, GiveUpPlayer, RunAndTag);
    io.Check(IsFielderOrNobody(playerRole) && IsFielderOrNobody(GiveUpPlayer), "no such fielder");
  }
};

/// The umpire's call on a force play or a tag, and the fielder who is charged with an error, if any. If `index` is not
/// a runner's, there is no call.
struct Judgement {
  void Fields(auto& io) {
    io.Bytes(index);
    io(throwErrorPlayer, bOut);
    io.Check(IsFielderOrNobody(throwErrorPlayer), "no such fielder");
  }

  int index = 0;
  Role throwErrorPlayer = Role::ePP_NONE;
  bool bOut = false;
};

struct Tag {
  void Fields(auto& io) {
    io(tagPlayer, tagBase, tagType);
    io.Check(IsFielderOrNobody(tagPlayer), "no such fielder");
  }

  Role tagPlayer = Role::ePP_NONE;
  DEFENSE_ACTION_BASE tagBase = DEFENSE_ACTION_BASE::None;
  BASE_TAG_TYPE tagType = BASE_TAG_TYPE::None;
};

struct Emoticon {
  void Fields(auto& io) { io(emoticonID, isAttackTeam); }

  int emoticonID = 0;
  bool isAttackTeam = false;
};

}  // namespace Match::Msg
