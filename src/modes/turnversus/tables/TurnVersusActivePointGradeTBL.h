#pragma once

#include "app/tables/Table.h"

struct TurnVersusActivePointGrade {
  int Grade;
  StringId GradeName;
  int GradeMin, GradeMax;
  std::string MainGradeIcon, SubGradeIcon;
};

/// The weekly grades of turn versus, by the points earned.
// Partial: without the rewards.
class TurnVersusActivePointGradeTBL : public ListTable<TurnVersusActivePointGradeTBL, TurnVersusActivePointGrade> {
 public:
  /// The last grade when no range holds the points.
  static const TurnVersusActivePointGrade* GetDataByPoint(int point);

 private:
  TurnVersusActivePointGrade ReadRow(const Row& row) override;
};
