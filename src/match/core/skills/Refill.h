#pragma once

#include "cards/StatUnit.h"

namespace Match {

/// Lets `fill` build a stat layer anew. The card hears only of a real change, so that its player's status can stand.
template <class Fill>
void Refill(StatUnit& layer, Fill fill) {
  StatUnit fresh = layer;
  fresh.Reset();
  fill(fresh);
  if (fresh.stats != layer.stats || fresh.pitchStats != layer.pitchStats) layer = fresh;
}

}  // namespace Match
