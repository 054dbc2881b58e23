/*
 * Splits the drawing of a staff card into setters over eight groups of widgets. `Apply` draws a
 * whole card, and the setters can also be called alone to change one part.
 */
#pragma once

#include "cards/staff/StaffTypes.h"
#include "cards/widgets/CardParts.h"

class StaffBase;

namespace Unit {

/// Draws a staff card into whichever widgets its layout has.
class StaffBaseUI : public UIBase {
 public:
  using StaffPtr = const Ptr<StaffBase>&;

  void Describe(Fields& f) override;
  void Apply(StaffPtr staff);

  void SetStaffName(StaffPtr staff);
  // `Apply` does not set the style of the name; `StaffCardFace` calls this after it, with the
  // style for the card's position and side.
  void SetNameOption(const LabelOptionInfo& option) { name.SetOption(option); }
  void SetTeamNameFromTeamNo(uint8_t teamNo, UnitEnum::Language language, UnitEnum::Length length);
  // Takes a team ID, unlike the `FromTeamNo` methods, which take the number that a card carries.
  void SetTeamSymbolFromTeamID(int teamID, UnitEnum::TeamSymbol type);
  void SetTeamSymbolFromTeamNo(int teamNo, UnitEnum::TeamSymbol type);
  void SetTeamEmblemFromTeamID(int teamID, UnitEnum::TeamEmblem type) { team.SetEmblem(teamID, type); }
  void SetTeamEmblemFromTeamNo(int teamNo, UnitEnum::TeamEmblem type);
  void SetTeamColorFromTeamNo(uint8_t teamNo, float alpha) { team.SetColor(teamNo, alpha); }
  void SetTeamSubColorFromTeamNo(uint8_t teamNo, float alpha) { team.SetSubColor(teamNo, alpha); }
  void SetStaffPicture(int staffID);
  // `refreshPixel` reaches the badge and the star, but not the border.
  void SetStaffGrade(StaffPtr staff, UnitEnum::Size size, bool refreshPixel);
  void SetEffectGradeBorder(StaffPtr staff);
  void SetStaffPosition(Staff::Position value);
  void SetPlayStyle(PlayStyle style);
  void SetPlayStyleSprite(PlayStyle style) { playStyle.SetSprite(style); }
  void SetPlayStyleLabel(PlayStyle style) { playStyle.SetLabel(style); }
  // The flag is turned round: the mark shows on a card that is not usable.
  void SetUsableIcon(bool isUsable) { UnitSub::ShowRetiredMark(usable.go_RetiredIcon, !isUsable); }
  // Null is allowed and hides the signature.
  void SetSignature(StaffPtr staff);

  UnitSub::PlayerName name;
  UnitSub::TeamBase team;
  UnitSub::StaffPosition position;
  UnitSub::PlayStyle playStyle;
  UnitSub::PlayerCard card;
  UnitSub::StaffGrade grade;
  UnitSub::RetiredIcon usable;
  UnitSub::PlayerRank rank;
};

}  // namespace Unit
