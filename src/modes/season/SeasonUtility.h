#pragma once

#include "ui/boxes/NotOpenYet.h"

class IRecord;

namespace Season::Utility {

/// A card's figures in that team of the season; none while no season is played.
inline Ptr<IRecord> GetPlayerRecord(int /*teamId*/, int /*uniqueId*/) {
  SkipNotOpenYet();
  return nullptr;
}

}  // namespace Season::Utility
