/*
 * Groups the widget refs of player and staff cards by the element they draw, with the settings
 * that steer the drawing, such as size, language or name type. A widget class holds these structs
 * as fields, as `PlayerBaseUI` does, and reads the settings when it fills the refs. Plain and
 * awakened looks have separate refs, so code that draws a value often has to fill one and hide the
 * other. A field added to a struct with `RECORD_FIELDS` belongs in that list too.
 */
#pragma once

#include "cards/utility/ColorUtility.h"
#include "cards/widgets/PlayerPitchRankUI.h"
#include "cards/widgets/PlayerPositionRankUI.h"
#include "cards/widgets/PlayerStatUI.h"
#include "cards/widgets/UnitSub.h"

struct LabelOptionInfo;

/// Each struct has the widgets for one element of a player or staff card. A layout may leave out any of them.
namespace Unit::UnitSub {

// With `Year_Name` as `enum_NameType`, the label shows the year and the name together, and
// `PlayerBaseUI` hides the widgets of `PlayerYear`.
struct PlayerName {
  // Does nothing without a label; the option's colour ids are looked up in `ContentsColorTBL`.
  void SetOption(const LabelOptionInfo& option) const;

  Language enum_Language{};
  NameType enum_NameType{};
  Ref<Label> label_Name;
  RECORD_FIELDS(enum_Language, enum_NameType, label_Name)
};

struct PlayerYear {
  Size enum_YearSize{};
  Ref<Label> label_Year;
  Ref<Sprite> sprite_YearBG;
  RECORD_FIELDS(enum_YearSize, label_Year, sprite_YearBG)
};

struct PlayerPosition {
  Language enum_Language{};
  // `PlayerBaseUI` draws `mainPosition()` for `MainPos` and `position()` for the rest.
  PositionType enum_PosType{};
  Ref<Label> label_Position, label_SlotIndex;
  RECORD_FIELDS(enum_Language, enum_PosType, label_Position, label_SlotIndex)
};

struct PlayerEnchant {
  // `PlayerBaseUI` uses this size for the rank too, since `PlayerRank` has none of its own.
  Size enum_EnchantSize{};
  Ref<Label> label_Enchant;
  Ref<Sprite> sprite_EnchantBG, sprite_EnchantBorder, sprite_Training;
  RECORD_FIELDS(enum_EnchantSize, label_Enchant, sprite_EnchantBG, sprite_EnchantBorder, sprite_Training)
};

struct PlayerRank {
  /// Shows the person's signature if there is one; without colours it is plain white.
  void ShowSignature(int personNo, const std::optional<Manage::Utility::SignatureColors>& colors) const;
  void HideSignature() const;

  Ref<Label> label_Rank;
  Ref<Sprite> sprite_RankBG, sprite_RankBorder, sprite_RankStar;
  // Both are needed: if either is missing, `ShowSignature` asks for no image and hides the
  // signature.
  Ref<Picture> texture_Signature, texture_SignatureEff;
  RECORD_FIELDS(label_Rank, sprite_RankBG, sprite_RankBorder, sprite_RankStar, texture_Signature, texture_SignatureEff)
};

struct PlayerCard {
  Size enum_PictureSize{};
  Ref<Picture> texture_Picture;
  // If the layout has `label_Overall2`, it takes over from `label_Overall` for a card with
  // transferred stats.
  Ref<Label> label_Overall, label_Overall2, label_Hands, label_Level;
  Ref<Sprite> sprite_Condition, sprite_SpecialMotion, sprite_NoTransfer, sprite_SpecialFunc;
  RECORD_FIELDS(enum_PictureSize, texture_Picture, label_Overall, label_Overall2, label_Hands, label_Level,
                sprite_Condition, sprite_SpecialMotion, sprite_NoTransfer, sprite_SpecialFunc)
};

/// What an awakened card shows instead of the widgets in the other structs.
struct Awakening {
  Ref<Object> gameObject, go_Potential, goSkillActiveGroup, goSkillNullGroup, go_Rretired;
  // If `label_PlayerName`, `label_YearName` and `label_LastName` are all missing, `PlayerBaseUI`
  // treats the layout as one without extra labels and shows an awakened card's name, year and
  // position on the plain ones.
  Ref<Label> label_Overall, label_YearName, label_CardTypeName, label_LastName, label_PlayerName, label_MonthlyNo,
      label_Position, label_Hands, label_Potential, label_Year, label_SkillName, label_SkillGrade;
  Ref<Sprite> sprite_ThemeEmblem, sprite_Emblem, sprite_PlayStyle, sprite_NoTransfer, sprite_SpecialFunc,
      sprite_Condition, sprite_SpecialMotion, sprite_Training, sprite_IsLock, sprite_Year, sprite_SkillGrade;
  Ref<PlayerPositionRankUI> uiPitcherPositionRank, uiBatterPositionRank;
  Ref<PlayerPitchRankUI> uiPitchRank;
  Ref<PlayerStatUI> uiPlayerStat;
  RECORD_FIELDS(gameObject, go_Potential, goSkillActiveGroup, goSkillNullGroup, go_Rretired, label_Overall,
                label_YearName, label_CardTypeName, label_LastName, label_PlayerName, label_MonthlyNo, label_Position,
                label_Hands, label_Potential, label_Year, label_SkillName, label_SkillGrade, sprite_ThemeEmblem,
                sprite_Emblem, sprite_PlayStyle, sprite_NoTransfer, sprite_SpecialFunc, sprite_Condition,
                sprite_SpecialMotion, sprite_Training, sprite_IsLock, sprite_Year, sprite_SkillGrade,
                uiPitcherPositionRank, uiBatterPositionRank, uiPitchRank, uiPlayerStat)
};

struct PlayerCardKind {
  // Selects, together with the card's look, which deco and bar picture the lookups return.
  CardKind enum_CardKind{};
  Ref<Sprite> sprite_KindDeco, sprite_ThemeEmblem, sprite_KindBar;
  Ref<Object> go_PrimeEff;
  RECORD_FIELDS(enum_CardKind, sprite_KindDeco, sprite_ThemeEmblem, sprite_KindBar, go_PrimeEff)
};

// Both widgets are shown only for a card whose sub-kind has a live overall; `PlayerBaseUI` hides
// them for the rest.
struct PlayerLiveOverall {
  Ref<Label> label_Overall;
  Ref<Sprite> sprite_liveIcon;
  RECORD_FIELDS(label_Overall, sprite_liveIcon)
};

struct PlayerMonthly {
  Size enum_MonthlySize{};
  Ref<Sprite> sprite_MonthlyIcon;
  Ref<Label> label_MonthlyNo;
  Ref<Object> go_MonthlyEffect;
  RECORD_FIELDS(enum_MonthlySize, sprite_MonthlyIcon, label_MonthlyNo, go_MonthlyEffect)
};

struct RetiredIcon {
  // The object needs a `Sprite` of its own, since `ShowRetiredMark` puts the picture on it.
  Ref<Object> go_RetiredIcon;
  RECORD_FIELDS(go_RetiredIcon)
};

struct StaffPosition {
  Language enum_Language{};
  Ref<Sprite> sprite_Position;
  Ref<Label> label_Position;
  RECORD_FIELDS(enum_Language, sprite_Position, label_Position)
};

struct PlayStyle {
  // The leading `::` reaches the enum, which this struct's name hides inside the namespace.
  void SetSprite(::PlayStyle style) const;
  void SetLabel(::PlayStyle style) const;

  Size enum_Size{};
  Ref<Label> label_Style;
  Ref<Sprite> sprite_Style;
  RECORD_FIELDS(enum_Size, label_Style, sprite_Style)
};

struct StaffGrade {
  Size enum_Size{};
  Ref<Label> label_Grade;
  Ref<Sprite> sprite_GradeBG, sprite_GradeMark, sprite_GradeBorder;
  RECORD_FIELDS(enum_Size, label_Grade, sprite_GradeBG, sprite_GradeMark, sprite_GradeBorder)
};

struct PlayerMaterialConditionInfo {
  Ref<Object> go_PlayerKind, go_Team, go_Position, go_OverAll, go_GrowGroup, go_Enchant, go_Rank, go_Awakening;
  Ref<Label> label_PlayerKind, label_Team, label_Position, label_OverallTitle, label_Overall, label_More, label_Enchant,
      label_Rank, label_Awakening;
  Ref<Sprite> sprite_PlayerKind, sprite_Team, sprite_Enchant, sprite_Rank, sprite_Star, sprite_Awakening;
  RECORD_FIELDS(go_PlayerKind, go_Team, go_Position, go_OverAll, go_GrowGroup, go_Enchant, go_Rank, go_Awakening,
                label_PlayerKind, label_Team, label_Position, label_OverallTitle, label_Overall, label_More,
                label_Enchant, label_Rank, label_Awakening, sprite_PlayerKind, sprite_Team, sprite_Enchant, sprite_Rank,
                sprite_Star, sprite_Awakening)
};

/// Shows a picture from the atlas that player and staff cards share.
void ShowCommonIcon(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);
/// Shows or hides the mark of a card that can't be played any more.
void ShowRetiredMark(const Ref<Object>& mark, bool isShown);

/// The skill line of a card's back.
struct SkillLine {
  /// Hides both groups.
  void Reset() const;
  void Show(int skillUID) const;

  // `Show` turns on one of them at most.
  Ref<Object> activeGroup, nullGroup;
  Ref<Label> name;
  Ref<Sprite> gradeIcon;
  Ref<Label> grade;
};

}  // namespace Unit::UnitSub
