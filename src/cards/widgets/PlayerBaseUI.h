/*
 * Draws one player card through groups of widgets, one UnitSub member for each part such as the
 * name, the team or the rank. A caller normally runs Apply for the whole card and then single
 * setters to replace a part, as a card face does with the position and the overall. The awakened
 * card's stats and grades lie outside Apply, so they need their own calls. FillIf serves the grade
 * views, which depend on whether the player pitches.
 */
#pragma once

#include "cards/widgets/CardParts.h"

// Only pointers to these two types appear below, so the declarations are enough here.
struct CardLook;
struct PlayerDefineEmblemData;

namespace Unit {

/// Shows the source's values in a view, such as one for stats or grades, or hides the view.
template <class View, class Source>
void FillIf(const Ref<View>& view, bool isShown, const Source& source) {
  // A layout without this view leaves the reference null, and there is then nothing to show or
  // hide.
  if (!view) return;
  view->SetActive(isShown);
  // A hidden view is not filled, so it keeps its old values until it is next shown, when Apply
  // replaces them after the view has become active.
  if (isShown) view->Apply(source);
}

/// Draws a player card into whichever widgets its layout has; an awakened card uses those of `awakening` instead.
class PlayerBaseUI : public UIBase {
 public:
  using CardPtr = const Ptr<PlayerBase>&;
  using Size = UnitEnum::Size;
  using Language = UnitEnum::Language;

  void Describe(Fields& f) override;
  /// Draws everything but the awakened card's stats and grades.
  void Apply(CardPtr card);
  /// Binds the main widgets by their objects' names.
  void FindUIs();

  void SetPlayerName(CardPtr card, UnitEnum::NameType nameType);
  void SetPlayerNameColor(int colorID);
  void SetPlayerNameColor(Color color);
  void SetNameOption(const LabelOptionInfo& option) { names.SetOption(option); }
  void SetPlayerYear(CardPtr card, Size size, bool refreshPixel, UnitEnum::NameType nameType);

  // Symbols and emblems are looked up by team ID, colours by team number, so the kind of key
  // matters. An ID passed as a `uint8_t` number keeps only its low eight bits: 300 would arrive as
  // 44.
  void SetTeamNameFromTeamID(int teamID, Language language, UnitEnum::Length length);
  void SetTeamNameFromTeamNO(uint8_t teamNo, Language language, UnitEnum::Length length);
  void SetTeamSymbolFromTeamID(int teamID, UnitEnum::TeamSymbol type) { team.SetSymbol(teamID, type); }
  void SetTeamSymbolFromTeamNO(uint8_t teamNo, UnitEnum::TeamSymbol type);
  void SetTeamEmblemFromTeamID(int teamID, UnitEnum::TeamEmblem type) { team.SetEmblem(teamID, type); }
  void SetTeamEmblemFromTeamNO(uint8_t teamNo, UnitEnum::TeamEmblem type);
  void SetTeamColorFromTeamID(int teamID, float alpha);
  void SetTeamColorFromTeamNO(uint8_t teamNo, float alpha) { team.SetColor(teamNo, alpha); }
  void SetTeamSubColorFromTeamID(int teamID, float alpha);
  void SetTeamSubColorFromTeamNO(uint8_t teamNo, float alpha) { team.SetSubColor(teamNo, alpha); }

  void SetPlayerSlotIndex(int slotIndex, bool isPitcher);
  void SetPlayerOverall(CardPtr card);
  // Takes the value from the caller, so that a card shown in a match can display the overall of
  // that match instead of the card's own.
  void SetPlayerOverall(int overall, bool isAwakening, bool isStatTransfers);
  void SetPlayerPicture(Size size, CardPtr card);
  void SetPlayerPicture(Size size, int playerUID);
  void SetTextureColor(Color color);
  void SetPlayerCondition(ConditionState condition);
  void SetActiveCondition(bool isShown, bool isAwakening);
  void SetPlayerHands(CardPtr card);
  void SetPlayerPosition(const std::string& name, bool isAwakening);
  // Mind the order of the arguments: `isAwakening` comes second here but last in the overload that
  // takes a Language.
  void SetPlayerPosition(PlayerPosition value, bool isAwakening, bool isEnglish);
  void SetPlayerPosition(PlayerPosition value, Language language, bool isAwakening);
  // The layout sets the size of the style's mark.
  void SetPlayStyle(PlayStyle style, bool isAwakening);
  void SetPlayStyleSprite(PlayStyle style, bool isAwakening);
  void SetPlayStyleLabel(PlayStyle style) { playStyle.SetLabel(style); }

  void SetRetiredIcon(bool isRetired, bool isAwakening);
  void SetNoTransferIcon(CardPtr card);
  void SetSpecialFunc(CardPtr card);
  void SetPlayerSpecialMotion(CardPtr card);
  void SetPlayerMonthly(CardPtr card, bool isAwakening);
  void SetLiveOverall(CardPtr card);

  void SetPlayerCardKind(CardPtr card);
  void SetCardKindDeco(const CardLook* look);
  void SetCardKindBar(const CardLook* look);
  void SetThemeEmblem(const PlayerDefineEmblemData* emblem, bool isAwakening);
  void SetPrimeEffect(CardPtr card);

  // Growth: from enchant 10 and rank 1 on, the rank badge and the signature replace the enchant badge.
  void SetPlayerEnchant(CardPtr card, Size size);
  void SetActiveEnchant(bool value);
  void SetActiveMyPEnchant(bool value);
  void SetActiveTraining(CardPtr card);
  void SetEffectEnchantBG(CardPtr card);
  // With `root` the effect can hang on any object, which lets the rank badge use the same effects
  // as the enchant badge.
  void SetEffectEnchantBG(const Ref<Object>& root, CardPtr card);
  void SetEffectEnchantBorder(CardPtr card);
  void SetEffectEnchantBorder(const Ref<Object>& root, CardPtr card);
  void SetPlayerRank(CardPtr card, Size size);
  void SetActiveRank(bool value);
  void SetEffectRankBG(CardPtr card);
  void SetEffectRankBorder(CardPtr card);
  void SetSignature(CardPtr card);

  // What only the awakened layout has.
  void SetAwakening(bool isAwakening);
  void SetLockActive_Awakening(bool isLock, bool isSmall);
  void SetSkillInfo(CardPtr card);
  void SetPotential(CardPtr card);
  void SetPlayerStat(CardPtr card);
  // The overloads for PlayerInMatch take the pitcher flag from the match data, not from the card.
  void SetPlayerStat(const PlayerInMatch& player);
  void SetBatterPositionRank(CardPtr card);
  void SetBatterPositionRank(const PlayerInMatch& player);
  void SetPitcherPositionRank(CardPtr card);
  void SetPitcherPositionRank(const PlayerInMatch& player);
  void SetPitchRank(CardPtr card);
  void SetPitchRank(const PlayerInMatch& player);

  // A reference in these groups is null where the layout lacks the widget, so test it before
  // calling a method through it, as SetPlayerStat does.
  UnitSub::PlayerName names;
  UnitSub::PlayerYear year;
  UnitSub::TeamBase team;
  UnitSub::PlayerPosition position;
  UnitSub::PlayStyle playStyle;
  UnitSub::PlayerEnchant enchant;
  UnitSub::PlayerRank rank;
  UnitSub::PlayerCard cardData;
  UnitSub::PlayerMonthly monthly;
  UnitSub::PlayerLiveOverall liveOverall;
  UnitSub::PlayerCardKind cardKind;
  UnitSub::RetiredIcon retired;
  UnitSub::Awakening awakening;

 private:
  void ShowOverall(const std::string& text, bool isAwakening, bool isStatTransfers);
};

}  // namespace Unit
