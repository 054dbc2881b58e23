#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

/// The trophies that the user has won.
struct Trophies {
  struct Won {
    /// Not yet spent, and ever.
    int stack = 0, total = 0;
    KEPT(stack, total)
  };

  /// Up to `most` of some trophies, always the same ones for the same `pattern`.
  void Stock(int pattern, int most);
  void Win(int id) { ++won[id].stack, ++won[id].total; }

  /// By trophy id.
  std::map<int, Won> won;
  KEPT(won)
};

}  // namespace StandIn
