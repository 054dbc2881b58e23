#include "modes/teams/MatchTeamOverallUI.h"

#include "cards/rosters/TeamInfo.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GameMode/MatchTeamOverallUI", MatchTeamOverallUI)

void MatchTeamOverallUI::Describe(Fields& f) {
  FIELDS(label, label_PlayerName, label_PitcherPower, label_BatterPower, label_TeamPower, sprite_Nation);
}

void MatchTeamOverallUI::OnCreate() {
  for (int row = 0; int caption : {912037, 915026, 915027, 915028}) UIUtil::SetLabel(label[row++], StringId{caption});
}

void MatchTeamOverallUI::Apply(const Match::TeamInfo& AwayteamInfo, const Match::TeamInfo& HometeamInfo) {
  Apply(0, AwayteamInfo);
  Apply(1, HometeamInfo);
}

void MatchTeamOverallUI::Apply(int index, const Match::TeamInfo& teamInfo) {
  using Unit::GradeAndPower;
  UIUtil::SetLabel(label_PlayerName[index], AsTyped(teamInfo.teamName),
                   teamInfo.isUserTeam() ? CustomColor::Color_12 : CustomColor::Color_11);
  UIUtil::SetLabel(label_PitcherPower[index], GradeAndPower(PowerRankingType::Pitcher, teamInfo.pitcherPower));
  UIUtil::SetLabel(label_BatterPower[index], GradeAndPower(PowerRankingType::Batter, teamInfo.batterPower));
  UIUtil::SetLabel(label_TeamPower[index], GradeAndPower(PowerRankingType::All, teamInfo.teamPower()));
  Unit::TeamMarks::SetNation(sprite_Nation[index], teamInfo.countryCode, false);
}
