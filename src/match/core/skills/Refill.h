#pragma once

#include "cards/StatUnit.h"

namespace Match {

/// Fills a layer of stats anew. A layer is what one source, such as skills, adds to a card's stats; `fill` gets it with
/// all stats at zero. An unchanged layer is not replaced, because that would make the card calculate all stats of its
/// player again.
template <class Fill>
void Refill(StatUnit& layer, Fill fill) {
  StatUnit fresh = layer;
  fresh.Reset();
  fill(fresh);
  if (fresh.stats != layer.stats || fresh.pitchStats != layer.pitchStats) layer = fresh;
}

}  // namespace Match
