/*
 * Moves `deltaValue` from 0 to 1 at the rate set by Play, and hands the value to `onPlaying` on
 * the way and to `onFinish` at the end.
 */
#include "ui/controls/TweenValue.h"

namespace Unit {

COMPONENT(TweenValue)

void TweenValue::Play(float start, float end, float time) {
  startValue = start;
  endValue = end;
  deltaValue = 0;
  timeValue = time > 0 ? 1 / time : std::numeric_limits<float>::infinity();
  isPlaying = true;
}

void TweenValue::Reset() {
  onPlaying = onFinish = nullptr;
  isPlaying = false;
  timeValue = startValue = endValue = deltaValue = 0;
}

void TweenValue::Update() {
  if (!isPlaying) return;
  // A time of 0 makes the rate infinite, and a frame of 0 seconds then gives NaN. std::fmin turns
  // that into 1, where std::min could pass the NaN on.
  deltaValue = std::fmin(deltaValue + Time::realDelta * timeValue, 1.f);
  float value = std::lerp(startValue, endValue, deltaValue);
  // Equal start and end values finish on the first update. The flag is set before the callback
  // runs, so `onFinish` can call Play again.
  isPlaying = deltaValue < 1 && value != endValue;
  (isPlaying ? onPlaying : onFinish)(value);
}

}  // namespace Unit
