#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(AllStarSide, int, A, B, Max)

class SeasonAllStarDefineTBL : public LineTable<SeasonAllStarDefineTBL, AllStarSide, int> {};

/// The team ids of the all-star sides; A is the visitor.
namespace SeasonAllStarDefine {
inline int aTeamID() { return SeasonAllStarDefineTBL::GetData(AllStarSide::A); }
inline int bTeamID() { return SeasonAllStarDefineTBL::GetData(AllStarSide::B); }
}  // namespace SeasonAllStarDefine
