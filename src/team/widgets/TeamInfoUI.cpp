/*
 * Draws a team and its owner into a set of controls, either from a whole team record or from
 * single ids. `Apply` passes the club part to `ApplyTeam` and then fills in the owner's name, flag
 * and marks itself. Many setters come in two forms, by team ID and by team number, and one form
 * converts its key and calls the other. Colours end at the number, while symbols and emblems end
 * at the ID.
 */
#include "team/widgets/TeamInfoUI.h"

#include "cards/rosters/TeamInfo.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/draw/Texture.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

using namespace Manage::Utility;
using namespace UnitEnum;

COMPONENT(TeamInfoUI)

void TeamInfoUI::Describe(Fields& f) { FIELDS(teamBase, userBase, teamUniform); }

// Finds five controls by the names of their objects, so renaming one of these objects in a layout
// means changing it here too. Controls such as `widget_TeamSubColor` and `sprite_Nation` are not
// looked up here.
void TeamInfoUI::FindUIs() {
  teamBase.label_TeamName = object().Find<Label>("Label_TeamName");
  teamBase.sprite_TeamSymbol = object().Find<Sprite>("Sprite_TeamSymbol");
  teamBase.texture_TeamEmblem = object().Find<Picture>("Texture_TeamEmblem");
  teamBase.widget_TeamColor = object().Find<Widget>("Widget_TeamColor");
  userBase.label_UserName = object().Find<Label>("Label_UserName");
}

void TeamInfoUI::Apply(const Match::TeamInfo& team) {
  ApplyTeam(team.teamID);
  // The record's `teamName` is shown as the owner's name; the club's own name comes from the ID,
  // in `ApplyTeam`.
  SetUserName(team.teamName);
  SetUserNation(team.countryCode, true);
  SetIsUserTeam(team.isUserTeam());
  // `ApplyTeam` leaves the symbol's colour alone, so it is set here.
  SetTeamSymbolColorFromTeamID(team.teamID);
  SetTeamUniIcon(team.teamUniformID);
}

// The kinds of name, symbol and emblem come from the enum fields of `teamBase`, so each instance
// can show the same team in its own way.
void TeamInfoUI::ApplyTeam(int teamID) {
  SetTeamNameFromTeamID(teamID, teamBase.enum_Language, teamBase.enum_TeamName);
  SetTeamSymbolFromTeamID(teamID, teamBase.enum_Symbol, true);
  SetTeamEmblemFromTeamID(teamID, teamBase.enum_Emblem);
  SetTeamColorFromTeamID(teamID);
  SetTeamSubColorFromTeamID(teamID);
}

void TeamInfoUI::SetTeamNameFromTeamID(int teamID, Language language, Length length) {
  UIUtil::SetLabel(teamBase.label_TeamName, GetTeamNameFromID(teamID, language, length));
}

void TeamInfoUI::SetTeamNameFromTeamNO(int teamNo, Language language, Length length) {
  teamBase.SetName(teamNo, language, length);
}

void TeamInfoUI::SetTeamNameColor(Color color) { UIUtil::SetColor(teamBase.label_TeamName, color); }

void TeamInfoUI::SetTeamColorFromTeamID(int teamID, float alpha) {
  SetTeamColorFromTeamNO(GetTeamNoFromTeamID(teamID), alpha);
}

void TeamInfoUI::SetTeamColor(Color color) { UIUtil::SetColor(teamBase.widget_TeamColor, color); }

void TeamInfoUI::SetTeamSubColorFromTeamID(int teamID, float alpha) {
  SetTeamSubColorFromTeamNO(GetTeamNoFromTeamID(teamID), alpha);
}

void TeamInfoUI::SetTeamSubColor(Color color) { UIUtil::SetColor(teamBase.widget_TeamSubColor, color); }

void TeamInfoUI::SetTeamSymbolColorFromTeamID(int teamID, float alpha) {
  SetTeamSymbolColorFromTeamNO(GetTeamNoFromTeamID(teamID), alpha);
}

void TeamInfoUI::SetTeamSymbolColorFromTeamNO(int teamNo, float alpha) {
  SetTeamSymbolColor(Color(GetTeamSymbolColor(teamNo)).WithAlpha(alpha));
}

void TeamInfoUI::SetTeamSymbolColor(Color color) { UIUtil::SetColor(teamBase.widget_TeamSymbolColor, color); }

// An unknown team keeps the symbol shown before, unlike the emblem, which is cleared first.
void TeamInfoUI::SetTeamSymbolFromTeamID(int teamID, TeamSymbol symbolType, bool pixelPerfect) {
  TeamMarks::SetSymbol(teamBase.sprite_TeamSymbol, teamID, symbolType, pixelPerfect);
}

void TeamInfoUI::SetTeamSymbolFromTeamNO(int teamNO, TeamSymbol symbolType, bool pixelPerfect) {
  SetTeamSymbolFromTeamID(GetTeamIDFromTeamNO(teamNO), symbolType, pixelPerfect);
}

void TeamInfoUI::SetTeamEmblemFromTeamID(int teamID, TeamEmblem emblemType) {
  const TeamListData* team = TeamListTBL::GetData(teamID);
  // The old emblem is removed before `team` is tested, so an unknown team ends up with no emblem
  // and not with that of the team before it.
  if (!UIUtil::SetTexture(teamBase.texture_TeamEmblem, nullptr) || !team) return;
  // `emblemType` is the index into this list, so the order must follow the values of `TeamEmblem`:
  // value 0 takes `teamEmblem`, value 3 takes `teamSymbol`.
  const std::array<std::string_view, 5> names{team->teamEmblem, team->teamLogo_Temp02, team->teamLogo_Temp03,
                                              team->teamSymbol, team->teamLogo_Temp01};
  UIUtil::SetTexture(teamBase.texture_TeamEmblem, GetTeamEmblemTexture(AtOrEmpty(names, emblemType)));
}

void TeamInfoUI::SetTeamEmblemFromTeamNO(int teamNO, TeamEmblem emblemType) {
  SetTeamEmblemFromTeamID(GetTeamIDFromTeamNO(teamNO), emblemType);
}

void TeamInfoUI::SetUserName(std::string_view userName) {
  UIUtil::SetLabel(userBase.label_UserName, AsTyped(userName));
}

void TeamInfoUI::SetUserNation(int nationID, bool bPixelPerfect) {
  TeamMarks::SetNation(userBase.sprite_Nation, nationID, bPixelPerfect);
}

void TeamInfoUI::SetIsUserTeam(bool bUserTeam) { UIUtil::SetActive(userBase.object_IsUserTeam, bUserTeam); }

// The ID only decides whether the icon is visible; 0 and negative IDs hide it.
void TeamInfoUI::SetTeamUniIcon(int uniformSpecID) { UIUtil::SetActive(teamUniform.sp_Uniformicon, uniformSpecID > 0); }

}  // namespace Unit
