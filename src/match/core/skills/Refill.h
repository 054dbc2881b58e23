#pragma once

#include "cards/StatUnit.h"

namespace Match {

/// Lets `fill` set the stats of a layer from zero; a layer is what one source, such as skills, adds to a card's stats.
/// It is only replaced if its values change, because the card then calculates all stats of its player again.
template <class Fill>
void Refill(StatUnit& layer, Fill fill) {
  StatUnit fresh = layer;
  fresh.Reset();
  fill(fresh);
  if (fresh.stats != layer.stats || fresh.pitchStats != layer.pitchStats) layer = fresh;
}

}  // namespace Match
