#include "standin/trophies/Trophies.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Trophies)

void StandIn::Trophies::Stock(int pattern, int most) {
  // The count is repeated here because users are made before any table is loaded.
  constexpr int kTrophyCount = 27;
  for (int id = 1; id <= kTrophyCount; ++id) {
    int count = most - (id * 4 + pattern * 7) % 11;
    if (count > 0) won[id] = {count, count};
  }
}
