#pragma once

#include "app/tables/Table.h"

/// The team ids of the all-star sides; A is the visitor.
namespace SeasonAllStarDefine {
inline int aTeamID = 0, bTeamID = 0;
}

class SeasonAllStarDefineTBL : public CustomTable<SeasonAllStarDefineTBL> {
  bool Load() override;
};
