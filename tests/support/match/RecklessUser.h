#pragma once

#include <random>

#include "match/core/GameManager.h"

/// Gives every command that the controls offer, at random, whether it makes sense or not.
class RecklessUser {
 public:
  RecklessUser(Match::GameManager& match, int seed) : match(match), dice(seed) {}

  /// Call this after every frame.
  void Act();

 private:
  int Below(int count) { return dice() % count; }
  bool OneIn(int count) { return Below(count) == 0; }
  Vec2 NearTheZone();
  void Bat(Match::StateType state);
  void Field(Match::StateType state);
  void Substitute();

  Match::GameManager& match;
  Match::GameInterface& commands = match.gameInterface;
  std::mt19937 dice;
  float swingAt = 2;
};
