#include "modes/season/tables/SeasonActionPointTables.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonActionPointTBL)
TABLE(SeasonActionPointRewardTBL)

using Step = SeasonActionPointRewardData::Step;

SeasonActionPointData SeasonActionPointTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1), row.Int(2)}; }

Step SeasonActionPointRewardData::GetRewardStep(int index, int userActionPoint) const {
  return userActionPoint >= GetRewardStep(index).actionPoint ? GetRewardStep(index) : Step{};
}

int SeasonActionPointRewardData::GetMaxActionPoint() const {
  return std::max(1, std::ranges::max(step, {}, &Step::actionPoint).actionPoint);
}

const SeasonActionPointRewardData* SeasonActionPointRewardTBL::GetData(int level) {
  return OrLogMissing<SeasonActionPointRewardTBL>(Find(level), "reward({0})", level);
}

SeasonActionPointRewardData SeasonActionPointRewardTBL::ReadRow(const Row& row) {
  auto stepAt = [&](int cell) { return Step{row.Int(cell), {row.Int(cell + 1), row.Int(cell + 2)}}; };
  return {row.Int(0), {stepAt(1), stepAt(4), stepAt(7)}};
}
