#pragma once

#include "modes/homerun/tables/HomerunBuffItemTBL.h"
#include "ui/controls/TweenValue.h"

class PlayerBase;

namespace Match {

/// What only the homerun mode adds to a contest: buffs, shields, special balls and the burning gauge.
class HRModeInfo {
 public:
  void Reset(int best, int shields, int specialGroup);
  void DecShieldCount() { --shieldCount; }
  void AddSpecialBall(int ballID) { specialBalls.push_back(ballID); }
  /// Null when it was not bought.
  const HomerunBuffItemData* FindBuff(BuffItemEffectType type) const;
  void AdjustPowerBuff(PlayerBase& batter) const;

  /// At 1 the burning time begins; it cannot be changed while that lasts.
  void SetBurning(float burning);
  void AddBurning(float burning) { SetBurning(currBurning + burning); }
  /// In every fixed step in which the clock runs.
  void UpdateBurning();
  void ResetBurning();

  int bestPoint = 0, shieldCount = 0, specialGroupID = 0;
  std::vector<HomerunBuffItemData> buffs;
  std::vector<int> specialBalls;
  bool isBurning = false;
  /// Seconds left.
  float burningTime = 0;
  /// The gauge as it is, as it is shown, and as it was before the last change.
  float currBurning = 0, deltaBurning = 0, prevBurning = 0;
  /// When the shown gauge has filled.
  Callback<> onBurningStart;

 private:
  void MoveGauge(float from, float to, float seconds);

  Unit::TweenValue tweenValue;
};

}  // namespace Match
