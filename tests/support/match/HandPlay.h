#pragma once

#include "match/presentation/controls/Joystick_N.h"
#include "tests/support/match/MatchScene.h"

/// The test match, played through touches and keys alone. The user's side is in the field first or at bat first, as
/// asked.
class HandPlay : public MatchScene {
 protected:
  HandPlay();
  ~HandPlay() override;

  static const Match::GameInfo& info();
  static StateType state();
  static bool userBats();

  /// At the end of every frame, as long as the scene lasts.
  static void EveryFrame(Callback<> call);

  /// Taps the scenes away until the next pitch is due.
  void AwaitPitch();
  /// The first pitch of the user's next half at bat, or in the field; halves in between are cut short.
  void AwaitHalf(bool atBat);
  /// Puts men on those bases, as in "13", and begins the pitch anew.
  void PutRunnersOn(std::string_view bases);

  /// Pushes the stick so far and lets go.
  void Flick(Vec2 by);
  /// A direction in which the pitcher has a pitch; the last such one with `isLast`.
  static Vec2 WayToPitch(bool isLast = false);
  /// Holds the button until the needle is in that zone.
  void Deliver(Match::PitchRelease grade);
  /// Until a swing would be `late` seconds behind the best moment. False when no pitch comes.
  bool AwaitSwing(float late = 0);

  static constexpr Vec2 kThumb{-250, -120};
};
