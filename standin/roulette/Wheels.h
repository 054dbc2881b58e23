#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;

struct Prize {
  int itemID, count;
  /// Of a hundred spins.
  int chance;
};

using Wheel = std::array<Prize, Roulette::kSlots>;

/// Each pays four fifths of its ticket on average.
const Wheel& WheelOf(Roulette::eType type);
/// The slot, counted from 0.
int Spin(Peers& peers, const Wheel& wheel);

struct Spins {
  /// One a day, at the golden wheel.
  int freeLeft() const;

  int freeSpinDay = 0;
  KEPT(freeSpinDay)
};

}  // namespace StandIn
