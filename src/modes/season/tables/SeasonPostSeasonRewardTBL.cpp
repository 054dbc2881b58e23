#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"

TABLE(SeasonPostSeasonRewardTBL)

SeasonPostSeasonRewardData SeasonPostSeasonRewardTBL::ReadRow(const Row& row) {
  auto item = [&](int cell) { return ItemUnit{row.Int(cell), row.Int(cell + 1)}; };
  return {row.Int(0), row.Int(1), row.Int(2), {item(3), item(5), item(7)}};
}

const SeasonPostSeasonRewardData* SeasonPostSeasonRewardTBL::GetData(int result, int difficult) {
  const auto* row = Find(SeasonPostSeasonRewardData::MakeCode(result, difficult));
  if (!row) Log::Warning("[TBL] {0} : reward({1},{2}) is not exists!", Inst().ToString(), result, difficult);
  return row;
}
