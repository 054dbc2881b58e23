#pragma once

/// The ripple under a finger; it runs on real time, also in a paused match.
class TouchEffect : public Component {
 public:
  /// Shows the effect from its beginning; it hides itself after `seconds`.
  void Play(Vec2 position, float seconds);
  void Release() { object().SetActive(false); }

 private:
  Routine StopEffect(float seconds);
};

/// Shows an effect wherever a finger goes down.
class AppTouch : public Component {
 public:
  /// Creates the effects that are missing.
  void Initialize();
  void Release();

 protected:
  void OnUpdate() override { TouchReleaseEvent(); }

 private:
  static constexpr float targetTime = 0.5f;
  static constexpr int maxCount = 10;

  void TouchReleaseEvent();

  std::array<Ref<TouchEffect>, maxCount> touchEffect;
  int clickCount = 0;
};

/// Keeps the one `AppTouch`, across all scenes.
namespace AppTouchManager {

void Initialize();
void SetActive(bool value);

}  // namespace AppTouchManager
