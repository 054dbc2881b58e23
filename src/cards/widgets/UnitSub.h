/*
 * Groups the widget references of team, user, club, ability and trophy views into small structs.
 * Each struct repeats its fields in RECORD_FIELDS, so a new field belongs in both places. Only a
 * few have methods; these are const and either write to the widgets or derive a value from the
 * fields. The others are plain data. A reference can be null where a layout lacks the widget.
 */
#pragma once

#include "app/helpers/BitFlag.h"
#include "cards/utility/ImageUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Picture.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/Sprite.h"
#include "league/UnitEnum.h"

namespace UnitEnum {
// Dynamic is 7 and Grow is 13; 8 to 12 have no name here. StatOptions passes these numbers to its
// mask, so a new entry in the middle would shift the later ones up to Dynamic.
GAME_ENUM(PlayerStatType, int, Base, Enchant, Training, Equip, Deck, Skill, Buff, Dynamic, Grow = 13)
}

/// Each struct has the widgets for one element of a team, club or badge view. A layout may leave out any of them. The
/// structs for cards are in "CardParts.h".
namespace Unit::UnitSub {

using namespace UnitEnum;

// The methods take language, length and kind as arguments and do not look at the enum_ fields, so
// a caller that wants the stored choice has to pass it.
struct TeamBase {
  void SetName(int teamNo, Language language, Length length) const;
  /// An unknown team changes nothing; an unknown type shows nothing.
  void SetSymbol(int teamID, TeamSymbol type) const;
  // Empties the picture for an unknown team, unlike SetSymbol.
  void SetEmblem(int teamID, TeamEmblem type) const;
  // The colour is the team's; its opacity comes from `alpha`.
  void SetColor(int teamNo, float alpha) const;
  void SetSubColor(int teamNo, float alpha) const;

  Length enum_TeamName{};
  Language enum_Language = Language::Korean;
  Ref<Label> label_TeamName;
  TeamSymbol enum_Symbol{};
  Ref<Sprite> sprite_TeamSymbol;
  TeamEmblem enum_Emblem{};
  Ref<Picture> texture_TeamEmblem;
  // The methods above colour the first two; nothing in this struct sets widget_TeamSymbolColor.
  Ref<Widget> widget_TeamColor, widget_TeamSubColor, widget_TeamSymbolColor;
  RECORD_FIELDS(enum_TeamName, enum_Language, label_TeamName, enum_Symbol, sprite_TeamSymbol, enum_Emblem,
                texture_TeamEmblem, widget_TeamColor, widget_TeamSubColor, widget_TeamSymbolColor)
};

struct TeamUniform {
  Ref<Object> sp_Uniformicon;
  RECORD_FIELDS(sp_Uniformicon)
};

struct StatOptions {
  /// The chosen sources of a card's stats, such as training, as a mask.
  Bit32Flag Get() const;

  // An empty list gives an empty mask.
  std::vector<PlayerStatType> enum_StatOption;
  RECORD_FIELDS(enum_StatOption)
};

struct UserBase {
  Ref<Label> label_UserName;
  Ref<Sprite> sprite_Nation;
  Ref<Object> object_IsUserTeam;
  RECORD_FIELDS(label_UserName, sprite_Nation, object_IsUserTeam)
};

struct ClubBase {
  Ref<Label> label_ClubName, label_ClubLevel, label_Exp, label_AccExp, label_ClubOverall, label_ClubMemCount,
      label_ClubMaxMemCount, label_Ranking;
  Ref<Sprite> sprite_Nation;
  RECORD_FIELDS(label_ClubName, label_ClubLevel, label_Exp, label_AccExp, label_ClubOverall, label_ClubMemCount,
                label_ClubMaxMemCount, label_Ranking, sprite_Nation)
};

struct ClubEmblem {
  Ref<Sprite> sprite_Color;
  Ref<Picture> texture_BG, texture_Icon;
  RECORD_FIELDS(sprite_Color, texture_BG, texture_Icon)
};

struct ClubDetail {
  Ref<Label> label_ClubDesc, label_CreateTime;
  RECORD_FIELDS(label_ClubDesc, label_CreateTime)
};

struct ClubMember {
  Ref<Label> label_UserName, label_AuthName, label_WeekExp, label_ClubGold, label_Overall;
  Ref<Sprite> sprite_TeamSymbol, sprite_Nation, sprite_AuthIcon;
  RECORD_FIELDS(label_UserName, label_AuthName, label_WeekExp, label_ClubGold, label_Overall, sprite_TeamSymbol,
                sprite_Nation, sprite_AuthIcon)
};

struct TeamAbilityInfo {
  // Null without sprite_ActiveBG, as the effect is searched for by name from that sprite's object.
  Ref<Picture> texture_ActiveEff() const;

  Ref<Label> label_Name, label_Desc;
  Ref<Sprite> sprite_Frame, sprite_IconBG, sprite_Icon, sprite_BG, sprite_ActiveBG;
  Ref<Object> go_EquipEff, go_Awakening;
  std::vector<Ref<Object>> go_rank;
  RECORD_FIELDS(label_Name, label_Desc, sprite_Frame, sprite_IconBG, sprite_Icon, sprite_BG, sprite_ActiveBG,
                go_EquipEff, go_Awakening, go_rank)
};

struct TeamAbilityAddStat {
  Ref<Label> label_Addstat;
  RECORD_FIELDS(label_Addstat)
};

struct TeamPowerInfo {
  Ref<ProgressBar> uiProgressInfo;
  Ref<Label> label_TeamPowerGrade, label_TeamPowerPoint, label_BatterPowerInfo, label_PitcherPowerInfo;
  // A sprite, although its prefix is that of the labels.
  Ref<Sprite> label_TeamPowerColor;
  RECORD_FIELDS(uiProgressInfo, label_TeamPowerGrade, label_TeamPowerPoint, label_BatterPowerInfo,
                label_PitcherPowerInfo, label_TeamPowerColor)
};

struct TrophyInfo {
  Ref<Picture> texture_TrophyIcon;
  Ref<Label> label_Count, label_Name, label_Desc;
  RECORD_FIELDS(texture_TrophyIcon, label_Count, label_Name, label_Desc)
};

}  // namespace Unit::UnitSub
