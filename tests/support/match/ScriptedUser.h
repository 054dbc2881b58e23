#pragma once

#include "match/core/MatchTypes.h"

/// A user who plays by hand, as well as one asks. He throws and runs as the rings around the bases tell him.
class ScriptedUser {
 public:
  struct Skill {
    /// How far off he is when he swings, and when he stops the pitch gauge: a standard deviation in seconds. Without it
    /// those halves end at once.
    std::optional<float> batting, pitching;
    /// He puts the bat on the ball and his pitches on the edge of the zone, rather than leave both in the middle.
    bool aims = false;
    /// How well he tells a ball from a strike: a standard deviation in metres.
    float eye = 0;
  };
  struct Swings {
    Swings& operator+=(const Swings& other);
    int all = 0, missed = 0, fouls = 0;
  };

  /// While a pitch flies: how long one should wait before swinging.
  static float SecondsToBestSwing();

  explicit ScriptedUser(const Skill& skill) : skill(skill) {}
  /// After every frame.
  void Play();

  Swings swings;

 private:
  void Bat();
  void FollowRings();
  void Pitch();
  /// Where he wants a pitch to cross the plate.
  Vec2 PickPlace() const;

  Skill skill;
  // For this pitch.
  float late = 0, thinking = 0;
  Vec2 misjudged{0};
  /// How long he has seen a ring.
  float reaction = 0;
};
