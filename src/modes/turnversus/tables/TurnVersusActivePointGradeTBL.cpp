#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"

TABLE(TurnVersusActivePointGradeTBL)

const TurnVersusActivePointGrade* TurnVersusActivePointGradeTBL::GetDataByPoint(int point) {
  auto* found = FindRow([&](const auto& grade) { return point >= grade.GradeMin && point <= grade.GradeMax; });
  return found || Rows().empty() ? found : &Rows().back();
}

TurnVersusActivePointGrade TurnVersusActivePointGradeTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.StringId(1), row.Int(2), row.Int(3), row.Text(4), row.Text(5)};
}
