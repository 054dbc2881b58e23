#pragma once

#include "match/core/GameInfo.h"

namespace Match {

class GameManager;

/// The meeting of the bat and the pitch in flight: whether they meet, and how the ball comes off.
class BatContact {
 public:
  /// `motionTime` is how many seconds the bat needs from the start of the swing to the ball.
  BatContact(GameManager& game, float motionTime);

  // The batted ball, or nothing for a miss. `Swing` also stores its timing and aim in `GameInfo`.
  std::optional<BattedBall> Swing(Vec2 indicatorPos);
  std::optional<BattedBall> Bunt();

 private:
  bool isInTime() const { return timing_ >= 0 && timing_ <= 1; }
  bool Misses() const;
  std::optional<BattedBall> BeginnerCare() const;
  BattedBall Drive(Vec2 aim) const;
  BattedBall Uppercut(BattedBall ball) const;
  /// How far the ball is from the middle of the area that the bat covers; 1 is the edge of that area.
  Vec2 OffCentre(Vec2 aim) const;
  float FoulTip(float LH) const;
  float BatterForce(Vec2 offCentre) const;
  /// By how many per cent the launch angle `LH` changes the force of the hit.
  float ForceChangeAt(float LH) const;
  float BuntDirection() const;
  std::optional<BattedBall> Scripted(const BattedBall& ball) const;

  GameManager& game_;
  Vec3 point_;
  /// 0 for the earliest swing that still meets the ball, 1 for the latest.
  float timing_;
  /// True if the bat finds the ball by itself: for the computer's batters, and for users with automatic aim.
  bool isTracking_;
  float contact_, power_, eye_;
};

}  // namespace Match
