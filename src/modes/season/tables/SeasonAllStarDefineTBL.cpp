#include "modes/season/tables/SeasonAllStarDefineTBL.h"

TABLE(SeasonAllStarDefineTBL)

bool SeasonAllStarDefineTBL::Load() {
  bool isFirst = true;
  return ReadRows([&](const Row& row) {
    if (!std::exchange(isFirst, false)) return;
    SeasonAllStarDefine::aTeamID = row.Int(0);
    SeasonAllStarDefine::bTeamID = row.Int(1);
  });
}
