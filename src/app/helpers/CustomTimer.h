#pragma once

/// A stopwatch that its owner advances with the frames.
class CustomTimer {
 public:
  bool Active() const { return active; }
  /// The time goes back to 0 at each start and stop.
  void SetActive(bool value) {
    active = value;
    Time = 0;
  }
  /// Adds this frame's time, whether active or not.
  void AddDeltaTime() { Time += ::Time::delta; }

  float Time = 0;

 private:
  bool active = false;
};
