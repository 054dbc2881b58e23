#pragma once

namespace Unit {

/// Counts one number from a start to an end, in real time.
class TweenValue : public Component {
 public:
  void Play(float start, float end, float time);
  void Stop() { isPlaying = false; }
  /// Drops the callbacks too.
  void Reset();
  /// One frame's step; an owner calls it only while the component is disabled.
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
