#pragma once

/// The seconds in which a mode shows both teams before its match; the user cannot leave meanwhile.
class StartCountdown {
 public:
  /// Starts the countdown, and locks the buttons that lead to other screens until `End`.
  void Begin();
  void End();
  /// Call this once a frame; true in the frame in which the time runs out.
  bool Tick();
  /// Answers the back key by telling the user that they can't leave.
  static void RefuseToLeave(StringId notice = {912031});

  float secondsLeft() const { return currStartTime; }

  static inline bool isRunning = false;

 private:
  float currStartTime = 0;
};
