/*
 * Draws one card by passing its values to small setters, each of which fills one group of widgets.
 * `Apply` calls them for the whole card. Symbols and emblems are looked up by team ID, so the
 * setters that take a team number convert it first, while names and colours use the number itself.
 * The grade setter also redraws the border.
 */
#include "cards/staff/widgets/StaffBaseUI.h"

#include "cards/resources/CardUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffCardUtility.h"
#include "league/TeamUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::StaffBaseUI)

namespace Unit {

using namespace UnitEnum;
using Card::Utility::SetCardIcon;

void StaffBaseUI::Describe(Fields& f) { FIELDS(name, team, position, playStyle, card, grade, usable, rank); }

// `staff` must not be null, as the first setter already reads it; only `SetSignature` accepts
// null.
void StaffBaseUI::Apply(StaffPtr staff) {
  SetStaffName(staff);
  SetTeamNameFromTeamNo(staff->teamNo(), Language::English, Length::Full);
  SetTeamSymbolFromTeamNo(staff->teamNo(), TeamSymbol::Symbol_32);
  SetTeamEmblemFromTeamNo(staff->teamNo(), TeamEmblem::Emblem_Base);
  SetTeamColorFromTeamNo(staff->teamNo(), 1);
  SetTeamSubColorFromTeamNo(staff->teamNo(), 1);
  SetStaffPicture(staff->staffID());
  // `grade.enum_Size` belongs to the widget, so the layout and not the card decides the size of
  // the badge.
  SetStaffGrade(staff, grade.enum_Size, false);
  SetStaffPosition(staff->staffPosition());
  SetPlayStyle(staff->staffStyle);
  SetUsableIcon(staff->isUsable());
  SetSignature(staff);
}

void StaffBaseUI::SetStaffName(StaffPtr staff) { UIUtil::SetLabel(name.label_Name, staff->shortName()); }

void StaffBaseUI::SetTeamNameFromTeamNo(uint8_t teamNo, Language language, Length length) {
  team.SetName(teamNo, language, length);
}

// Only `Symbol_32` and `Symbol_64` are passed on; for another type the sprite name becomes "-" in
// place of a team symbol.
void StaffBaseUI::SetTeamSymbolFromTeamID(int teamID, TeamSymbol type) {
  if (type == TeamSymbol::Symbol_32 || type == TeamSymbol::Symbol_64) {
    team.SetSymbol(teamID, type);
  } else {
    UIUtil::SetSprite(team.sprite_TeamSymbol, "-");
  }
}

// Cards carry a team number. Given straight to `SetTeamSymbolFromTeamID`, it would be taken for an
// ID.
void StaffBaseUI::SetTeamSymbolFromTeamNo(int teamNo, TeamSymbol type) {
  SetTeamSymbolFromTeamID(Manage::Utility::GetTeamIDFromTeamNO(teamNo), type);
}

void StaffBaseUI::SetTeamEmblemFromTeamNo(int teamNo, TeamEmblem type) {
  team.SetEmblem(Manage::Utility::GetTeamIDFromTeamNO(teamNo), type);
}

// For an unknown `staffID` the picture is left alone, so a widget that is used again keeps its
// former photo.
void StaffBaseUI::SetStaffPicture(int staffID) { StaffCard::Utility::SetStaffPhoto(card.texture_Picture, staffID); }

// `size` only picks the badge, with "MARK_005_S" for `Small` and "MARK_005" for the rest. The
// border drawn at the end goes by `grade.enum_Size`, so a caller who passes another size changes
// the badge alone.
void StaffBaseUI::SetStaffGrade(StaffPtr staff, Size size, bool refreshPixel) {
  UIUtil::SetLabel(grade.label_Grade, std::to_string(staff->grade()));
  SetCardIcon(grade.sprite_GradeBG, size == Size::Small ? "MARK_005_S" : "MARK_005", refreshPixel);
  UnitSub::ShowCommonIcon(grade.sprite_GradeMark, "rank_star", refreshPixel);
  SetEffectGradeBorder(staff);
}

void StaffBaseUI::SetEffectGradeBorder(StaffPtr staff) {
  SetCardIcon(grade.sprite_GradeBorder, StaffCard::Utility::GetBorderBGName(staff, grade.enum_Size));
}

void StaffBaseUI::SetStaffPosition(Staff::Position value) {
  SetCardIcon(position.sprite_Position, StaffCard::Utility::GetPositionSmallIcon(value));
}

void StaffBaseUI::SetPlayStyle(PlayStyle style) {
  SetPlayStyleSprite(style);
  SetPlayStyleLabel(style);
}

void StaffBaseUI::SetSignature(StaffPtr staff) {
  // Hides the signature, so that one from an earlier card does not stay on show.
  if (!staff) return rank.HideSignature();
  rank.ShowSignature(staff->staffNO(), Manage::Utility::GetPlayerSignatureColor(staff->grade()));
}

}  // namespace Unit
