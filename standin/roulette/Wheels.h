#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;

struct Prize {
  int itemID, count;
  /// How many of a hundred spins bring this prize.
  int chance;
};

using Wheel = std::array<Prize, Roulette::kSlots>;

/// A spin pays four fifths of its ticket's price on average.
const Wheel& WheelOf(Roulette::eType type);
/// Spins the wheel and returns the slot, counted from 0.
int Spin(Peers& peers, const Wheel& wheel);

struct Spins {
  /// One spin a day is free, at the golden wheel.
  int freeLeft() const;

  int freeSpinDay = 0;
  KEPT(freeSpinDay)
};

}  // namespace StandIn
