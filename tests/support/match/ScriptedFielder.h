#pragma once

namespace Match {
class DataManager;
}

/// A user in the field who throws to the base that calls for it, as soon as his hands can follow his eyes. The
/// computer pitches for him, and he never bats: those halves end at once.
class ScriptedFielder {
 public:
  /// Makes the home side the user's.
  static void TakeOver(Match::DataManager& setUp);

  /// In seconds, from the call to the finger.
  explicit ScriptedFielder(float reaction) : reaction(reaction) {}
  /// After every frame.
  void Play();

 private:
  float reaction;
  /// For how long a base has called.
  float seen = 0;
};
