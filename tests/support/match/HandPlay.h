#pragma once

#include "match/presentation/controls/Joystick_N.h"
#include "tests/support/match/MatchScene.h"

/// A match between two clubs, as `./play --match play` starts it, played through touches and keys alone. The test
/// chooses whether the user's side fields or bats first.
class HandPlay : public MatchScene {
 protected:
  HandPlay();
  ~HandPlay() override;

  static const Match::GameInfo& info();
  static StateType state();
  static bool userBats();

  /// Sets what runs at the end of every frame, as long as the scene lasts.
  static void EveryFrame(Callback<> call);

  /// Taps through the scenes between plays until the next pitch is due.
  void AwaitPitch();
  /// Plays on to the first pitch of the next half-inning in which the user's side bats, or fields. Half-innings in
  /// between are cut short.
  void AwaitHalf(bool atBat);
  /// Puts runners on these bases, as in "13", and starts the pitch over.
  void PutRunnersOn(std::string_view bases);

  /// Pushes the stick this far and lets go.
  void Flick(Vec2 by);
  /// Returns the first direction of the stick in which the pitcher has a pitch, or the last with `isLast`.
  static Vec2 WayToPitch(bool isLast = false);
  /// Holds the pitch button until the needle of the gauge is in the zone of this grade.
  void Deliver(Match::PitchRelease grade);
  /// Waits until a swing would come `late` seconds after the best moment. False if no pitch comes.
  bool AwaitSwing(float late = 0);

  static constexpr Vec2 kThumb{-250, -120};
};
