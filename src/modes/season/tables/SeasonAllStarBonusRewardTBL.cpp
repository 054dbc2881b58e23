#include "modes/season/tables/SeasonAllStarBonusRewardTBL.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonAllStarBonusRewardTBL)

ItemUnit SeasonAllStarBonusRewardTBL::GetData(int level) {
  const auto* row = OrLogMissing<SeasonAllStarBonusRewardTBL>(Find(level), "reward({0})", level);
  return row ? row->item : ItemUnit();
}
