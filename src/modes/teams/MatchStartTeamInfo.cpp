/*
 * Fills one team's panel from either of two sources. The full version shows the starter, names,
 * marks and power of a Match::TeamInfo. The friendly version wraps its few known values in such a
 * TeamInfo, runs the full version, and then corrects the card and the power widgets. OnCreate has
 * to run first, because it builds the card both versions fill.
 */
#include "modes/teams/MatchStartTeamInfo.h"

#include "app/assets/AppResc.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/widgets/FrontCardItem.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/versus/records/MatchTeam.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GameMode/MatchStartTeamInfo", MatchStartTeamInfo)

static Text GetFieldType(Match::FieldType eField) {
  constexpr StringId kHome{900413}, kAway{900412};
  if (eField == Match::FieldType::Home) return kHome;
  return eField == Match::FieldType::Away ? Text(kAway) : Text("-");
}

void MatchStartTeamInfo::Describe(Fields& f) {
  FIELDS(label_FieldType, label_TeamName, label_PlayerName, label_TeamPowerValue, sprite_Nation, sprite_TeamColor,
         sprite_TeamLogo, RootFrontCard, uiTeamPower);
}

void MatchStartTeamInfo::OnCreate() {
  // The card comes from a template and may be null, so its uses are guarded.
  uiCardItem = UIUtil::GetFromTemplate(RootFrontCard, AppResc::frontCardItem());
  if (uiCardItem) uiCardItem->Init();
}

void MatchStartTeamInfo::Apply(const Match::TeamInfo& teamInfo) {
  using namespace Manage::Utility;
  if (uiCardItem) uiCardItem->Apply(teamInfo.startPitcher());
  UIUtil::SetLabel(label_FieldType, GetFieldType(teamInfo.fieldType));
  // This name is looked up by team number, while label_PlayerName gets the teamName that came with
  // the data.
  UIUtil::SetLabel(label_TeamName, GetTeamName(teamInfo.teamNo, UnitEnum::Language::Korean, UnitEnum::Length::Short));
  UIUtil::SetLabel(label_PlayerName, AsTyped(teamInfo.teamName));
  Unit::TeamMarks::SetSymbol(sprite_TeamLogo, teamInfo.teamID, UnitEnum::TeamSymbol::Symbol_32, false);
  UIUtil::SetColor(sprite_TeamColor, GetTeamColor(teamInfo.teamNo));
  Unit::TeamMarks::SetNation(sprite_Nation, teamInfo.countryCode, false);
  if (uiTeamPower) uiTeamPower->SetTeamPowerInfo(teamInfo.pitcherPower, teamInfo.batterPower);
  UIUtil::SetLabel(label_TeamPowerValue, Unit::GradeAndPower(PowerRankingType::All, teamInfo.teamPower()));
}

void MatchStartTeamInfo::Apply(const Versus::MatchTeam& team, Match::FieldType side) {
  // Fields not named here, such as the powers, keep their defaults.
  Apply({.fieldType = side,
         .teamName = team.teamName,
         .teamID = team.teamID,
         .teamNo = Manage::Utility::GetTeamNoFromTeamID(team.teamID),
         .countryCode = team.nation});
  // Must follow the shared Apply, which has just filled the card from a TeamInfo without a
  // starter.
  if (uiCardItem) uiCardItem->Apply(team.pitcher);
  // The shared Apply wrote power values computed from defaults, so both power widgets are hidden.
  UIUtil::SetActive(uiTeamPower, false);
  UIUtil::SetActive(label_TeamPowerValue, false);
}
