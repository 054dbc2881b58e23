#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The trophies that the user has won.
struct Trophies {
  struct Won {
    /// How many are not yet spent, and how many the user has won in all.
    int stack = 0, total = 0;
    KEPT(stack, total)
  };

  /// Gives the user some kinds of trophies, up to `most` of each; the same `pattern` always gives the same ones.
  void Stock(int pattern, int most);
  void Win(int id) { ++won[id].stack, ++won[id].total; }

  /// Keyed by trophy id.
  std::map<int, Won> won;
  KEPT(won)
};

}  // namespace StandIn
