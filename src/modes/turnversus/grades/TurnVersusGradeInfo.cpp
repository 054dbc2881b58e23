/*
 * Turns a `WeeklyInfo` into the grade panel. The lines about the plays come first and need no
 * grade; the emblems, the limits and the bar all depend on the grade that the week's points fall
 * into.
 */
#include "modes/turnversus/grades/TurnVersusGradeInfo.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/ui/ProgressBar.h"
#include "modes/turnversus/TurnVersusRecords.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/turnversus/tables/TurnVersusActivePointTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TurnVersusGradeInfo)

using namespace Manage::Utility;

void TurnVersusGradeInfo::Describe(Fields& f) {
  FIELDS(uiCurrent, uiNext, label_point, label_min, label_max, slider_point, articles);
}

void TurnVersusGradeInfo::Apply(const TurnVersus::WeeklyInfo& week) {
  constexpr StringId kPoints{912019};
  // One index links the line in the layout, the count in `weeklyRecord` and the row of
  // `TurnVersusActivePointTBL`, so the three must keep the same order.
  for (int index = 0; index < Count(articles); ++index)
    articles[index].Apply(index, AtOrEmpty(week.weeklyRecord, index));
  const TurnVersusActivePointGrade* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(week.activePoint);
  if (!grade) return;
  TurnVersus::Utility::ShowGrade(uiCurrent, grade);
  // Grades are expected to follow each other without gaps, so one point above this grade's maximum
  // belongs to the next.
  TurnVersus::Utility::ShowGrade(uiNext, TurnVersusActivePointGradeTBL::GetDataByPoint(grade->GradeMax + 1));
  UIUtil::SetLabel(label_point, GetStringFormat(kPoints, week.activePoint));
  UIUtil::SetLabel(label_min, GetMoneyText(grade->GradeMin));
  UIUtil::SetLabel(label_max, GetMoneyText(grade->GradeMax));
  // The share of this grade's range: with 100 to 300 and 150 points, 50 / 200 gives 0.25. The
  // lower bound of 1 prevents a division by zero if both limits are equal.
  UIUtil::SetProgressBar(slider_point,
                         float(week.activePoint - grade->GradeMin) / std::max(grade->GradeMax - grade->GradeMin, 1));
}

void TurnVersusGradeInfo::Article::Apply(int index, int count) const {
  constexpr StringId kTimes{954009};
  const auto& kinds = TurnVersusActivePointTBL::Rows();
  // The layout may have more lines than the table has rows; those that are left over show dashes.
  const TurnVersusActivePoint* kind = HasIndex(kinds, index) ? &kinds[index] : nullptr;
  go_ActivePoint->SetActive(!kind || kind->ActivePoint > 0);
  UIUtil::SetLabel(
      label_articleTitle,
      kind ? Format("{0} ({1}p)", TurnVersusActivePointTBL::GetTypeString(kind->type), kind->ActivePoint) : "-");
  UIUtil::SetLabel(label_articleValue, kind ? GetStringFormat(kTimes, count) : "-");
}
