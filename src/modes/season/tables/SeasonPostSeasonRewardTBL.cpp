/*
 * Reads what a post-season result pays, three item pairs included, and finds a row by result and
 * difficulty joined into one key.
 */
#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonPostSeasonRewardTBL)

SeasonPostSeasonRewardData SeasonPostSeasonRewardTBL::ReadRow(const Row& row) {
  // An item is two neighbouring cells, so the three start at 3, 5 and 7.
  auto item = [&](int cell) { return ItemUnit{row.Int(cell), row.Int(cell + 1)}; };
  return {row.Int(0), row.Int(1), row.Int(2), {item(3), item(5), item(7)}};
}

const SeasonPostSeasonRewardData* SeasonPostSeasonRewardTBL::GetData(int result, int difficult) {
  // Result 2 at difficulty 3 has the key 20003.
  return OrLogMissing<SeasonPostSeasonRewardTBL>(Find(SeasonPostSeasonRewardData::MakeCode(result, difficult)),
                                                 "reward({0},{1})", result, difficult);
}
