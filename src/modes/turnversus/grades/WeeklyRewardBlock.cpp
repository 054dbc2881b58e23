/*
 * Looks up the grade for the points and the number of turns a reward takes, then shows either the
 * reward or the hint about the turns.
 */
#include "modes/turnversus/grades/WeeklyRewardBlock.h"

#include "app/text/TextUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "ui/screens/UIUtil.h"

void WeeklyRewardBlock::Describe(Fields& f) {
  FIELDS(uiGrade, uiRewards, go_TooFewTurns, label_point, label_MinPlayTurn);
}

void WeeklyRewardBlock::Apply(int points, int turns) const {
  constexpr StringId kPoints{912019}, kTurns{915109};
  using Manage::Utility::GetStringFormat;
  const TurnVersusActivePointGrade* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(points);
  int needed = TurnVersusDefineTBL::GetData(TurnVersusDefineTBL::Type::Min_Play_Turn);
  TurnVersus::Utility::ShowGrade(uiGrade, grade);
  UIUtil::SetLabel(label_point, GetStringFormat(kPoints, points));
  UIUtil::SetLabel(label_MinPlayTurn, GetStringFormat(kTurns, turns, needed));
  // With 6 turns needed, 5 show the hint and 6 the reward. Without a grade the reward stays hidden
  // however many turns were played.
  go_TooFewTurns->SetActive(turns < needed);
  UIUtil::SetActive(uiRewards, grade && turns >= needed);
  // Filled even while hidden.
  if (grade) uiRewards->Apply(grade->rewards());
}
