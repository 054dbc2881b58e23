#pragma once

#include "league/MatchTypes.h"

/// Plays a match through the user's controls, with the skill that the test asks for. Throws and runs to the bases that
/// the match marks with a ring.
class ScriptedUser {
 public:
  struct Skill {
    /// How far off the user is when they swing, and when they stop the pitch gauge: a standard deviation in seconds.
    /// Without a value, the half-innings in which they would bat or pitch end at once.
    std::optional<float> batting, pitching;
    /// True if the user aims the bat at the ball and the pitches at the edge of the zone; otherwise both stay in the
    /// middle.
    bool aims = false;
    /// How well the user tells a ball from a strike: a standard deviation in metres.
    float eye = 0;
  };
  struct Swings {
    Swings& operator+=(const Swings& other);
    int all = 0, missed = 0, fouls = 0;
  };

  /// Returns how many seconds to wait for the best moment to swing; call it while a pitch flies.
  static float SecondsToBestSwing();

  explicit ScriptedUser(const Skill& skill) : skill(skill) {}
  /// Call this after every frame.
  void Play();

  Swings swings;

 private:
  void Bat();
  void FollowRings();
  void Pitch();
  /// Returns where the user wants a pitch to cross the plate.
  Vec2 PickPlace() const;

  Skill skill;
  // These are chosen at random for each pitch.
  float late = 0, thinking = 0;
  Vec2 misjudged{0};
  /// The seconds for which the user has seen a ring.
  float reaction = 0;
};
