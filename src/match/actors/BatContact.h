#pragma once

#include "match/core/GameInfo.h"

namespace Match {

class GameManager;

/// The meeting of the bat and the pitch in flight: whether they meet, and how the ball comes off.
class BatContact {
 public:
  /// The bat comes round `motionTime` seconds after the moment `hitRatio` of the live state.
  BatContact(GameManager& game, float motionTime);

  // None for a miss. A swing also notes its timing and aim in the live state.
  std::optional<BattedBall> Swing(Vec2 indicatorPos);
  std::optional<BattedBall> Bunt();

 private:
  bool isInTime() const { return timing_ >= 0 && timing_ <= 1; }
  bool Misses() const;
  std::optional<BattedBall> BeginnerCare() const;
  BattedBall Drive(Vec2 aim) const;
  BattedBall Uppercut(BattedBall ball) const;
  /// From the middle of the contact box, in half boxes.
  Vec2 OffCentre(Vec2 aim) const;
  float FoulTip(float LH) const;
  float BatterForce(Vec2 offCentre) const;
  /// In per cent.
  float ForceChangeAt(float LH) const;
  float BuntDirection() const;
  std::optional<BattedBall> Scripted(const BattedBall& ball) const;

  GameManager& game_;
  Vec3 point_;
  /// From 0 for the earliest bat that still meets the ball to 1 for the latest.
  float timing_;
  /// The bat finds the ball by itself, as the computer's does.
  bool isTracking_;
  float contact_, power_, eye_;
};

}  // namespace Match
