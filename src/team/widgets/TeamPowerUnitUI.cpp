/*
 * Shows a team's total, pitching and batting power with their grades, and a progress bar for the
 * total. The overloads of `SetTeamPowerInfo` gather the three values from a roster, a match team
 * or plain numbers, and all end in the one that takes three numbers, which does the drawing.
 */
#include "team/widgets/TeamPowerUnitUI.h"

#include "app/text/TextUtility.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/roster/RosterUtility.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

using namespace Manage::Utility;

COMPONENT(TeamPowerUnitUI)

/// How far the power is through the range of its grade.
static float Progress(int power, PowerRankingGrade grade) {
  const PowerRankingData* range = ManagePowerRankingTBL::GetData(PowerRankingType::All, grade);
  // A grade without a row in the table gives an empty bar.
  if (!range) return 0;
  // A range without width counts as complete, which also avoids a division by zero below.
  if (range->max <= range->min) return 1;
  // With a range of 4000 to 5000, a power of 4780 gives 780 / 1000 = 0.78.
  return static_cast<float>(power - range->min) / static_cast<float>(range->max - range->min);
}

std::string GradeAndPower(PowerRankingType type, int power) {
  return Format("{0} ({1})", GetString_PowerGrade(type, power), GetMoneyText(power));
}

void TeamPowerUnitUI::Describe(Fields& f) { FIELD(teamPowerInfo); }

void TeamPowerUnitUI::SetTeamPowerInfo(int rosterNo, bool isWithDH) {
  // The `isWithDH` choice affects the team and batter values, but not the pitchers.
  SetTeamPowerInfo(GetTeamPower(rosterNo, isWithDH), GetPitcherPower(rosterNo), GetBatterPower(rosterNo, isWithDH));
}

void TeamPowerUnitUI::SetTeamPowerInfo(const Match::TeamInfo* teamInfo) {
  // Without a team the controls keep what they showed before.
  if (teamInfo) SetTeamPowerInfo(GetTeamPower(teamInfo), GetPitcherPower(teamInfo), GetBatterPower(teamInfo));
}

void TeamPowerUnitUI::SetTeamPowerInfo(int pitcherPowerValue, int batterPowerValue) {
  SetTeamPowerInfo(pitcherPowerValue + batterPowerValue, pitcherPowerValue, batterPowerValue);
}

void TeamPowerUnitUI::SetTeamPowerInfo(int teamPowerValue, int pitcherPowerValue, int batterPowerValue) {
  const UnitSub::TeamPowerInfo& ui = teamPowerInfo;
  // The total alone picks the grade and the colour, which the grade label and the bar share.
  PowerRankingGrade grade = ManagePowerRankingTBL::GetGrade(PowerRankingType::All, teamPowerValue);
  Color color = GetColor_PowerGrade(grade);
  UIUtil::SetLabel(ui.label_TeamPowerPoint, GetMoneyText(teamPowerValue));
  UIUtil::SetLabel(ui.label_TeamPowerGrade, GetString_PowerGrade(PowerRankingType::All, teamPowerValue), color);
  UIUtil::SetLabel(ui.label_BatterPowerInfo, GradeAndPower(PowerRankingType::Batter, batterPowerValue));
  UIUtil::SetLabel(ui.label_PitcherPowerInfo, GradeAndPower(PowerRankingType::Pitcher, pitcherPowerValue));

  // The bar is optional, so the labels are written before this return.
  if (!ui.uiProgressInfo) return;
  UIUtil::SetSprite(ui.uiProgressInfo->foreground.As<Sprite>(), "CIRCLE_003", true);
  UIUtil::SetProgressBar(ui.uiProgressInfo, Progress(teamPowerValue, grade));
  UIUtil::SetColor(ui.uiProgressInfo->background, Color::Bytes(80, 80, 80));
  UIUtil::SetColor(ui.uiProgressInfo->foreground, color);
}

}  // namespace Unit
