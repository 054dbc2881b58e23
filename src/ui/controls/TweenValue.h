#pragma once

namespace Unit {

/// Moves a number from a start value to an end value, in real time.
class TweenValue : public Component {
 public:
  void Play(float start, float end, float time);
  void Stop() { isPlaying = false; }
  /// Drops the callbacks too.
  void Reset();
  /// Moves the value on by one frame. Only for a component that is disabled or not part of a scene; any other does this
  /// by itself.
  void Update();

  /// 1 divided by the duration.
  float timeValue = 0;
  float startValue = 0, endValue = 0;
  /// From 0 to 1.
  float deltaValue = 0;
  bool isPlaying = false;
  Callback<float> onPlaying, onFinish;

 protected:
  void OnUpdate() override { Update(); }
};

}  // namespace Unit
