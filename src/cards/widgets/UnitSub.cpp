/*
 * Writes team data into whichever widgets a layout has. Names and colours come from the team
 * utilities, symbols go through TeamMarks, and emblems are looked up in the team table. The
 * methods keep no state beyond the widgets they change.
 */
#include "cards/widgets/UnitSub.h"

#include "cards/widgets/TeamMarks.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/UIUtil.h"

namespace Unit::UnitSub {

void TeamBase::SetName(int teamNo, Language language, Length length) const {
  if (label_TeamName) UIUtil::SetLabel(label_TeamName, Manage::Utility::GetTeamName(teamNo, language, length));
}

void TeamBase::SetSymbol(int teamID, TeamSymbol type) const {
  using enum TeamSymbol;
  // The range test needs the enum's order to run from Symbol_32 to RealPixel_64.
  if (type < Symbol_32 || type > RealPixel_64) {
    UIUtil::SetSprite(sprite_TeamSymbol, "-");
    return;
  }
  bool isLarge = type == Symbol_64 || type == RealPixel_64;
  // RealPixel_64, for example, asks for Symbol_64 but without pixel-perfect sizing, because
  // TeamMarks accepts only the two Symbol kinds.
  TeamMarks::SetSymbol(sprite_TeamSymbol, teamID, isLarge ? Symbol_64 : Symbol_32, type <= Symbol_64);
}

void TeamBase::SetEmblem(int teamID, TeamEmblem type) const {
  if (!texture_TeamEmblem) return;
  // Cleared first, so that an unknown team shows no emblem rather than the previous one.
  texture_TeamEmblem->texture = nullptr;
  const TeamListData* row = TeamListTBL::Find(teamID);
  if (!row) return;
  const std::array<std::string_view, 3> names{row->teamEmblem, row->teamLogo_Temp02, row->teamLogo_Temp03};
  texture_TeamEmblem->texture = Manage::Utility::GetTeamEmblemTexture(AtOrEmpty(names, type));
}

void TeamBase::SetColor(int teamNo, float alpha) const {
  UIUtil::SetColor(widget_TeamColor, Color(Manage::Utility::GetTeamColor(teamNo)).WithAlpha(alpha));
}

void TeamBase::SetSubColor(int teamNo, float alpha) const {
  UIUtil::SetColor(widget_TeamSubColor, Color(Manage::Utility::GetTeamSubColor(teamNo)).WithAlpha(alpha));
}

Bit32Flag StatOptions::Get() const {
  Bit32Flag mask;
  for (PlayerStatType layer : enum_StatOption) mask.Active(ToInt(layer));
  return mask;
}

Ref<Picture> TeamAbilityInfo::texture_ActiveEff() const {
  return sprite_ActiveBG ? sprite_ActiveBG->object().Find<Picture>("EFF") : nullptr;
}

}  // namespace Unit::UnitSub
