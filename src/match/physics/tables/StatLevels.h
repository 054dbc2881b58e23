#pragma once

#include "league/GameGlobal.h"

/// For tables with one entry for each value that a stat can have.
namespace StatLevels {

inline int Length() { return TruncToInt(GameGlobal::maxStatusLimit() - GameGlobal::minStatusLimit()) + 1; }
inline int IndexOf(int stat) { return stat - TruncToInt(GameGlobal::minStatusLimit()); }
/// The index of a stat. A stat beyond the limits counts as the nearest limit.
inline int NearestIndexOf(int stat) { return std::clamp(IndexOf(stat), 0, Length() - 1); }

}  // namespace StatLevels
