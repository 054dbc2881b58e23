/*
 * Reads the weekly grades and finds the one whose range holds a number of points, with both ends
 * of the range included.
 */
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"

#include "economy/MoneyUtility.h"

TABLE(TurnVersusActivePointGradeTBL)

std::array<ItemUnit, 3> TurnVersusActivePointGrade::rewards() const {
  return {ItemUnit{Manage::App::Utility::GetDefaultGoldItemID(), RewardGold}, RewardItem[0], RewardItem[1]};
}

const TurnVersusActivePointGrade* TurnVersusActivePointGradeTBL::GetDataByPoint(int point) {
  auto* found = FindRow([&](const auto& grade) { return point >= grade.GradeMin && point <= grade.GradeMax; });
  // Null only for an empty table. Points below the lowest range also get the last row.
  return found || Rows().empty() ? found : &Rows().back();
}

TurnVersusActivePointGrade TurnVersusActivePointGradeTBL::ReadRow(const Row& row) {
  // An item takes two columns, its ID and then its count, which is why the two items start at
  // columns 7 and 9.
  auto item = [&](int column) { return ItemUnit{row.Int(column), row.Int(column + 1)}; };
  return {row.Int(0),  row.StringId(1), row.Int(2), row.Int(3),
          row.Text(4), row.Text(5),     row.Int(6), {item(7), item(9)}};
}
