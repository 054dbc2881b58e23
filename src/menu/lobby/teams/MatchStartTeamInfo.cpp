#include "menu/lobby/teams/MatchStartTeamInfo.h"

#include "app/assets/AppResc.h"
#include "cards/utility/TeamUtility.h"
#include "cards/widgets/FrontCardItem.h"
#include "match/core/TeamInfo.h"
#include "modes/versus/records/MatchTeam.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/widgets/TeamMarks.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GameMode/MatchStartTeamInfo", MatchStartTeamInfo)

static Text GetFieldType(Match::FieldType eField) {
  if (eField == Match::FieldType::Home) return StringId{900413};
  return eField == Match::FieldType::Away ? Text(StringId{900412}) : Text("-");
}

void MatchStartTeamInfo::Describe(Fields& f) {
  FIELD(label_FieldType);
  FIELD(label_TeamName);
  FIELD(label_PlayerName);
  FIELD(label_TeamPowerValue);
  FIELD(sprite_Nation);
  FIELD(sprite_TeamColor);
  FIELD(sprite_TeamLogo);
  FIELD(RootFrontCard);
  FIELD(uiTeamPower);
}

void MatchStartTeamInfo::OnCreate() {
  uiCardItem = UIUtil::GetFromTemplate(RootFrontCard, AppResc::frontCardItem());
  if (uiCardItem) uiCardItem->Init();
}

void MatchStartTeamInfo::Apply(const Match::TeamInfo& teamInfo) {
  using namespace Manage::Utility;
  if (uiCardItem) uiCardItem->Apply(teamInfo.startPitcher());
  UIUtil::SetLabel(label_FieldType, GetFieldType(teamInfo.fieldType));
  UIUtil::SetLabel(label_TeamName, GetTeamName(teamInfo.teamNo, UnitEnum::Language::Korean, UnitEnum::Length::Short));
  UIUtil::SetLabel(label_PlayerName, AsTyped(teamInfo.teamName));
  Unit::TeamMarks::SetSymbol(sprite_TeamLogo, teamInfo.teamID, UnitEnum::TeamSymbol::Symbol_32, false);
  UIUtil::SetColor(sprite_TeamColor, GetTeamColor(teamInfo.teamNo));
  Unit::TeamMarks::SetNation(sprite_Nation, teamInfo.countryCode, false);
  if (uiTeamPower) uiTeamPower->SetTeamPowerInfo(teamInfo.pitcherPower, teamInfo.batterPower);
  UIUtil::SetLabel(label_TeamPowerValue, Unit::GradeAndPower(PowerRankingType::All, teamInfo.teamPower()));
}

void MatchStartTeamInfo::Apply(const Versus::MatchTeam& team, Match::FieldType side) {
  Apply({.fieldType = side,
         .teamName = team.teamName,
         .teamID = team.teamID,
         .teamNo = Manage::Utility::GetTeamNoFromTeamID(team.teamID),
         .countryCode = team.nation});
  if (uiCardItem) uiCardItem->Apply(team.pitcher);
  UIUtil::SetActive(uiTeamPower, false);
  UIUtil::SetActive(label_TeamPowerValue, false);
}
