#pragma once

#include "app/tables/Table.h"
#include "economy/items/ItemUnit.h"

struct TurnVersusActivePointGrade {
  /// What a week that ends in this grade pays: the gold, then the items.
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
  /// The last grade when no range holds the points.
  static const TurnVersusActivePointGrade* GetDataByPoint(int point);

 private:
  TurnVersusActivePointGrade ReadRow(const Row& row) override;
};
