#pragma once

#include "match/modules/homerun/HomerunBuffItemTBL.h"
#include "ui/controls/TweenValue.h"

class PlayerBase;

namespace Match {

/// What only the home run race has. The user can buy buffs and shields; a shield keeps a series of home runs going
/// after a pitch without one. Home runs off some special balls win items. Every hit fills a gauge; once it is full, the
/// burning time begins, in which the batter is stronger and earns more points.
class HRModeInfo {
 public:
  void Reset(int best, int shields, int specialGroup);
  void DecShieldCount() { --shieldCount; }
  void AddSpecialBall(int ballID) { specialBalls.push_back(ballID); }
  /// Null if the user has not bought this buff.
  const HomerunBuffItemData* FindBuff(BuffItemEffectType type) const;
  void AdjustPowerBuff(PlayerBase& batter) const;

  /// Sets the gauge. At 1 the burning time begins, during which the gauge cannot be set.
  void SetBurning(float burning);
  void AddBurning(float burning) { SetBurning(currBurning + burning); }
  /// Called in every step in which the clock runs.
  void UpdateBurning();
  void ResetBurning();

  int bestPoint = 0, shieldCount = 0, specialGroupID = 0;
  std::vector<HomerunBuffItemData> buffs;
  std::vector<int> specialBalls;
  bool isBurning = false;
  /// Seconds that are left of the burning time.
  float burningTime = 0;
  /// The gauge's value, the value that is shown while the gauge moves, and the value before the last change.
  float currBurning = 0, deltaBurning = 0, prevBurning = 0;
  /// Called when the gauge is shown as full.
  Callback<> onBurningStart;

 private:
  void MoveGauge(float from, float to, float seconds);

  Unit::TweenValue tweenValue;
};

}  // namespace Match
