#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

struct TurnVersusActivePointGrade {
  /// The reward for a week that ends in this grade: the gold, then the items.
  std::array<ItemUnit, 3> rewards() const;

  int Grade;
  StringId GradeName;
  int GradeMin, GradeMax;
  std::string MainGradeIcon, SubGradeIcon;
  int RewardGold;
  std::array<ItemUnit, 2> RewardItem;
};

/// The weekly grades of turn versus, by the points earned.
class TurnVersusActivePointGradeTBL : public ListTable<TurnVersusActivePointGradeTBL, TurnVersusActivePointGrade> {
 public:
  static const TurnVersusActivePointGrade* GetData(int uID) { return FindRow(&TurnVersusActivePointGrade::Grade, uID); }
  /// The grade for that many points; the last one if no range includes them.
  static const TurnVersusActivePointGrade* GetDataByPoint(int point);

 private:
  TurnVersusActivePointGrade ReadRow(const Row& row) override;
};
