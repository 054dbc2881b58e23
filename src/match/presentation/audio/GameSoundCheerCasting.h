#pragma once

#include "match/presentation/audio/SoundTypes.h"

namespace Match {

/// Knows which chants fit the situation.
// Partial: knows none.
class GameSoundCheerCasting {
 public:
  std::vector<CheerSoundType> GetSoundListBySituation() const { return {}; }
};

}  // namespace Match
