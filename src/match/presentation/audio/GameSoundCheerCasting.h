#pragma once

#include "match/presentation/audio/SoundTypes.h"

struct CheerSoundTypeData;

namespace Match {

/// Knows which chants of the home crowd fit the running match.
class GameSoundCheerCasting {
 public:
  std::vector<CheerSoundType> GetSoundListBySituation() const;
  bool IsSatisfySituation(const CheerSoundTypeData& data) const;
};

}  // namespace Match
