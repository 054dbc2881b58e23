#pragma once

namespace Match {
class DataManager;
}

/// A user at the plate whose hands are as good as one asks. He offers at every strike and at no ball, leaves the
/// running to the computer, and never takes the field: those halves end at once.
class ScriptedBatter {
 public:
  /// While a pitch flies: how long one should wait before swinging.
  static float SecondsToBestSwing();
  /// Makes the away side the user's.
  static void TakeOver(Match::DataManager& setUp, bool aimsByHand);

  /// `timingError` is the standard deviation, in seconds.
  explicit ScriptedBatter(float timingError) : timingError(timingError) {}
  /// After every frame.
  void Play();

 private:
  float timingError;
  /// For this pitch.
  float late = 0;
};
