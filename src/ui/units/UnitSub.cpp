/*
 * Fills the widgets of a team display with the name, symbol, emblem and colours found for a team.
 * Name and colours are looked up by team number, but symbol and emblem by the team id that keys
 * the team table, so the two must not be mixed up. The name, symbol and emblem setters do nothing
 * when the layout lacks their widget.
 */
#include "ui/units/UnitSub.h"

#include "app/utility/TeamUtility.h"
#include "cards/tables/TeamListTBL.h"
#include "ui/core/UIUtil.h"
#include "ui/main/AppAtlas.h"

namespace Unit::UnitSub {

namespace {

// `alpha` replaces the alpha of the colour and is not multiplied with it.
void Tint(const Ref<Widget>& widget, Color color, float alpha) {
  color.a = alpha;
  UIUtil::SetColor(widget, color);
}

}  // namespace

void TeamBase::SetName(int teamNo, Language language, Length length) const {
  if (label_TeamName) UIUtil::SetLabel(label_TeamName, Manage::Utility::GetTeamName(teamNo, language, length));
}

// For an unknown team the old symbol stays, whereas `SetEmblem` removes the old picture.
void TeamBase::SetSymbol(int teamID, TeamSymbol type) const {
  const TeamListData* row = TeamListTBL::Find(teamID);
  if (!sprite_TeamSymbol || !row) return;
  using enum TeamSymbol;
  // The two types of one size share atlas and sprite name, and differ only in the flag given to
  // `SetSprite`.
  if (type == Symbol_32 || type == RealPixel_32) {
    sprite_TeamSymbol->atlas = AppAtlas::Utility::GetTeamSymbolAtlas();
    UIUtil::SetSprite(sprite_TeamSymbol, row->teamSymbol, type == Symbol_32);
  } else if (type == Symbol_64 || type == RealPixel_64) {
    sprite_TeamSymbol->atlas = AppAtlas::Utility::GetTeamSymbolAtlas_64();
    UIUtil::SetSprite(sprite_TeamSymbol, row->teamLogo_Temp01, type == Symbol_64);
  } else {
    UIUtil::SetSprite(sprite_TeamSymbol, "-");
  }
}

void TeamBase::SetEmblem(int teamID, TeamEmblem type) const {
  if (!texture_TeamEmblem) return;
  // Cleared before the lookup, so that an unknown team does not keep the picture of the team shown
  // before.
  texture_TeamEmblem->texture = nullptr;
  const TeamListData* row = TeamListTBL::Find(teamID);
  if (!row) return;
  // `type` serves as the index here, so the order of the names must follow the values of
  // `TeamEmblem`.
  const std::array<std::string_view, 3> names{row->teamEmblem, row->teamLogo_Temp02, row->teamLogo_Temp03};
  texture_TeamEmblem->texture = Manage::Utility::GetTeamEmblemTexture(AtOrEmpty(names, type));
}

void TeamBase::SetColor(int teamNo, float alpha) const {
  Tint(widget_TeamColor, Manage::Utility::GetTeamColor(teamNo), alpha);
}

void TeamBase::SetSubColor(int teamNo, float alpha) const {
  Tint(widget_TeamSubColor, Manage::Utility::GetTeamSubColor(teamNo), alpha);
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
