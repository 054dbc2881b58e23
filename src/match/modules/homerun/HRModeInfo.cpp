/*
 * Runs the burning gauge of the home run race and looks up the bought buffs. `SetBurning` makes
 * the shown value rise, and a full gauge locks it against further changes. `UpdateBurning` must
 * then run in each step: it lets the gauge sink while the time runs out, and unlocks it at the end
 * through `ResetBurning`.
 */
#include "match/modules/homerun/HRModeInfo.h"

#include "cards/PlayerBase.h"
#include "match/modules/homerun/HomerunDefineTBL.h"

namespace Match {

void HRModeInfo::Reset(int best, int shields, int specialGroup) {
  bestPoint = best;
  shieldCount = shields;
  specialGroupID = specialGroup;
  ResetBurning();
}

const HomerunBuffItemData* HRModeInfo::FindBuff(BuffItemEffectType type) const {
  return FindIf(buffs, [&](const HomerunBuffItemData& buff) { return buff.buffID == ToInt(type); });
}

void HRModeInfo::AdjustPowerBuff(PlayerBase& batter) const {
  if (const auto* buff = FindBuff(BuffItemEffectType::Buff_Power))
    batter.buffStatus().Add(PlayerAddStat::B_Power, buff->buffEffect);
}

void HRModeInfo::MoveGauge(float from, float to, float seconds) {
  tweenValue.onPlaying = [this](float value) { deltaBurning = value; };
  tweenValue.onFinish = tweenValue.onPlaying;
  tweenValue.Play(from, to, seconds);
}

void HRModeInfo::SetBurning(float burning) {
  constexpr float kRiseSeconds = 0.5f;
  if (isBurning) return;
  prevBurning = std::exchange(currBurning, burning);
  if (burning > prevBurning) MoveGauge(prevBurning, burning, kRiseSeconds);
  isBurning = burning >= 1;
  // The time counts from here on, so it includes the rise of the gauge.
  if (isBurning) burningTime = HomerunDefineTBL::GetData(eHomerunDefine::eHomerunDefine_BurningTime);
}

void HRModeInfo::UpdateBurning() {
  bool wasMoving = tweenValue.isPlaying;
  tweenValue.Update();
  if (!isBurning) return;
  // True just in the step in which the rise ends. With 8 seconds at the start and half a second of
  // rise, about 7.5 are left for the fall, so that the gauge is empty when the time is up.
  if (wasMoving && !tweenValue.isPlaying && deltaBurning >= 1) {
    MoveGauge(1, 0, burningTime);
    onBurningStart();
  }
  burningTime -= Time::realDelta;
  if (burningTime < 0) ResetBurning();
}

void HRModeInfo::ResetBurning() {
  tweenValue.Reset();
  isBurning = false;
  currBurning = deltaBurning = prevBurning = 0;
}

}  // namespace Match
