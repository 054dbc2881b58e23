/*
 * Draws a player card onto whatever widgets the layout has; `Apply` runs the whole set of steps
 * for one card. Many elements have a plain widget and an awakened one, and their step fills them
 * and shows what fits the card. For the name, year, overall, hands and position, an awakened card
 * falls back to the plain widgets if the layout lacks the extra labels, as `HasLabels` tells. The
 * condition, play style, retired mark and monthly number go by the awakened flag alone.
 */
#include "cards/widgets/PlayerBaseUI.h"

#include "cards/PlayerBase.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefineEmblemTBL.h"
#include "cards/utility/ImageUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "league/TeamUtility.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerBaseUI)

namespace Unit {

using namespace UnitEnum;
using Card::Utility::SetCardIcon;
using Manage::Utility::GetTeamIDFromTeamNO;
using Manage::Utility::GetTeamNoFromTeamID;

namespace {

// The text is written even for a hidden label, so visibility alone decides which look is seen.
void ShowText(const Ref<Label>& label, const Text& text, bool isShown) {
  UIUtil::SetActive(UIUtil::SetLabel(label, text), isShown);
}

/// True if the layout has extra labels for the names on awakened cards. Other layouts, such as those of the match's
/// banners, show these names on the usual labels.
bool HasLabels(const UnitSub::Awakening& look) {
  return look.label_PlayerName || look.label_YearName || look.label_LastName;
}

/// Shows or hides a mark, for which plain and awakened cards have a sprite each. `awakened` needs no check, because
/// plain cards hide everything that only awakened ones show.
void ShowMark(const Ref<Sprite>& plain, const Ref<Sprite>& awakened, bool isSet, const PlayerBase& card) {
  UIUtil::SetActive(plain, isSet && !card.IsAwakening());
  UIUtil::SetActive(awakened, isSet);
}

}  // namespace

void PlayerBaseUI::Describe(Fields& f) {
  FIELDS(names, year, team, position, playStyle, enchant, rank, cardData, monthly, liveOverall, cardKind, retired,
         awakening);
}

// Needs a card: it is dereferenced at once, though `SetPlayerOverall` and `SetPlayerMonthly` test
// for null themselves.
void PlayerBaseUI::Apply(CardPtr card) {
  bool isAwakening = card->IsAwakening();
  uint8_t teamNo = GetTeamNoFromTeamID(card->teamID());
  SetPlayerName(card, names.enum_NameType);
  // Gets the name type as well, so that the year isn't drawn twice when the name already has it.
  SetPlayerYear(card, year.enum_YearSize, true, names.enum_NameType);
  SetTeamNameFromTeamNO(teamNo, team.enum_Language, team.enum_TeamName);
  SetTeamSymbolFromTeamID(card->teamID(), team.enum_Symbol);
  SetTeamEmblemFromTeamID(card->teamID(), team.enum_Emblem);
  SetTeamColorFromTeamNO(teamNo, 1);
  SetTeamSubColorFromTeamNO(teamNo, 1);
  SetPlayerEnchant(card, enchant.enum_EnchantSize);
  SetPlayerRank(card, enchant.enum_EnchantSize);
  SetPlayerSlotIndex(card->batterIndex, card->isPitcher());
  SetPlayerOverall(card);
  SetNoTransferIcon(card);
  SetSpecialFunc(card);
  SetPlayerPicture(cardData.enum_PictureSize, card);
  SetPlayerCondition(card->condition);
  SetPlayerHands(card);
  SetPlayerSpecialMotion(card);
  SetLiveOverall(card);
  SetPlayerCardKind(card);
  SetPlayerMonthly(card, isAwakening);
  SetPlayerPosition(position.enum_PosType == PositionType::MainPos ? card->mainPosition() : card->position(),
                    isAwakening, position.enum_Language == Language::English);
  SetRetiredIcon(card->isRetiredCard(), isAwakening);
  SetPlayStyle(card->playStyle, isAwakening);
  SetSignature(card);
  SetAwakening(isAwakening);
  SetSkillInfo(card);
  SetPotential(card);
}

// Fills the plain refs from objects with these exact names, so renaming one in the layout breaks
// the link. The rank, overall, picture and awakened widgets aren't looked up.
void PlayerBaseUI::FindUIs() {
  Object& root = object();
  names.label_Name = root.Find<Label>("Label_Name");
  year.label_Year = root.Find<Label>("Label_Year");
  year.sprite_YearBG = root.Find<Sprite>("Sprite_YearBG");
  team.label_TeamName = root.Find<Label>("Label_TeamName");
  team.sprite_TeamSymbol = root.Find<Sprite>("Sprite_TeamSymbol");
  team.texture_TeamEmblem = root.Find<Picture>("Sprite_TeamEmblem");
  position.label_Position = root.Find<Label>("Label_Position");
  position.label_SlotIndex = root.Find<Label>("Label_SlotIndex");
  enchant.label_Enchant = root.Find<Label>("Label_Enchant");
  enchant.sprite_EnchantBG = root.Find<Sprite>("Sprite_EnchantBG");
}

void PlayerBaseUI::SetPlayerName(CardPtr card, NameType nameType) {
  constexpr StringId kAwakened{900440};
  // True only if the extra labels exist; otherwise an awakened card is drawn here like a plain
  // one.
  bool isAwakening = card->IsAwakening() && HasLabels(awakening);
  // Users type the names of the players that they create, so those are shown without markup.
  auto written = [&](const std::string& text) { return card->isMyPlayer ? AsTyped(text) : text; };
  std::string name = written(card->name());
  std::string yearName = Format("{0}  {1}", Card::Utility::GetYearText(card->playerData.get()), name);
  // With year text "Y" and name "N", `Year_Name` puts "Y  N" on the usual label and on the
  // awakened `label_PlayerName`; `label_LastName` keeps the bare last name.
  if (nameType == NameType::Year_Name) name = yearName;
  ShowText(names.label_Name, name, !isAwakening);
  ShowText(awakening.label_YearName, yearName, isAwakening);
  ShowText(awakening.label_CardTypeName, kAwakened, isAwakening);
  ShowText(awakening.label_LastName, written(card->lastName()), isAwakening);
  ShowText(awakening.label_PlayerName, name, isAwakening);
}

void PlayerBaseUI::SetPlayerNameColor(int colorID) { SetPlayerNameColor(ContentsColorTBL::GetColor(colorID)); }
void PlayerBaseUI::SetPlayerNameColor(Color color) { UIUtil::SetColor(names.label_Name, color); }

void PlayerBaseUI::SetPlayerYear(CardPtr card, Size size, bool refreshPixel, NameType nameType) {
  // The name already contains the year, so the plain year widgets go. The awakened ones are left
  // as they are.
  if (nameType == NameType::Year_Name) {
    UIUtil::SetActive(year.label_Year, false);
    UIUtil::SetActive(year.sprite_YearBG, false);
    return;
  }
  const PlayerData* data = card->playerData.get();
  auto show = [&](const Ref<Label>& label, const Ref<Sprite>& badge, bool isAwakenedLook) {
    // An awakened card on a layout with extra labels gives false == true for the plain pair, which
    // is hidden, and true == true for the awakened pair, which is shown. Without those labels, or
    // for a plain card, it is the other way round.
    bool isShown = isAwakenedLook == (card->IsAwakening() && HasLabels(awakening));
    ShowText(label, Card::Utility::GetYearText(data), isShown);
    UIUtil::SetActive(SetCardIcon(badge, Card::Utility::GetYearIcon(data, size, isAwakenedLook), refreshPixel),
                      isShown);
  };
  show(year.label_Year, year.sprite_YearBG, false);
  show(awakening.label_Year, awakening.sprite_Year, true);
}

// `team` wants the number for names and colours but the id for symbols and emblems, so these
// wrappers convert when the caller has the other one.
void PlayerBaseUI::SetTeamNameFromTeamID(int teamID, Language language, Length length) {
  team.SetName(GetTeamNoFromTeamID(teamID), language, length);
}

void PlayerBaseUI::SetTeamNameFromTeamNO(uint8_t teamNo, Language language, Length length) {
  team.SetName(teamNo, language, length);
}

void PlayerBaseUI::SetTeamSymbolFromTeamNO(uint8_t teamNo, TeamSymbol type) {
  team.SetSymbol(GetTeamIDFromTeamNO(teamNo), type);
}

void PlayerBaseUI::SetTeamEmblemFromTeamNO(uint8_t teamNo, TeamEmblem type) {
  team.SetEmblem(GetTeamIDFromTeamNO(teamNo), type);
}

void PlayerBaseUI::SetTeamColorFromTeamID(int teamID, float alpha) {
  team.SetColor(GetTeamNoFromTeamID(teamID), alpha);
}

void PlayerBaseUI::SetTeamSubColorFromTeamID(int teamID, float alpha) {
  team.SetSubColor(GetTeamNoFromTeamID(teamID), alpha);
}

void PlayerBaseUI::SetPlayerSlotIndex(int slotIndex, bool isPitcher) {
  UIUtil::SetLabel(position.label_SlotIndex, Card::Utility::GetBattingOrder(isPitcher, slotIndex));
}

void PlayerBaseUI::SetPlayerOverall(CardPtr card) {
  // Without a card both flags are false, so the labels are switched as for a plain card.
  ShowOverall(Card::Utility::GetOverallText(card.get()), card && card->IsAwakening(),
              card && card->isVaildStatTransfers);
}

void PlayerBaseUI::SetPlayerOverall(int overall, bool isAwakening, bool isStatTransfers) {
  ShowOverall(std::to_string(overall), isAwakening, isStatTransfers);
}

void PlayerBaseUI::ShowOverall(const std::string& text, bool isAwakening, bool isStatTransfers) {
  isAwakening &= HasLabels(awakening);
  // If the layout has `label_Overall2`, the transfer flag alone decides: true shows
  // `label_Overall2` and hides `label_Overall`, false does the reverse. Without it,
  // `label_Overall` gives way only for an awakened card on a layout with extra labels.
  ShowText(cardData.label_Overall, text, cardData.label_Overall2 ? !isStatTransfers : !isAwakening);
  ShowText(cardData.label_Overall2, text, isStatTransfers);
  UIUtil::SetLabel(awakening.label_Overall, text);
  // Without `label_Overall2` the awakened label keeps the visibility it has.
  if (cardData.label_Overall2) UIUtil::SetActive(awakening.label_Overall, !isStatTransfers);
}

void PlayerBaseUI::SetPlayerPicture(Size size, CardPtr card) {
  Card::Utility::SetPlayerPhoto(cardData.texture_Picture, size, *card);
}

void PlayerBaseUI::SetPlayerPicture(Size size, int playerUID) {
  Card::Utility::SetPlayerPhoto(cardData.texture_Picture, size, playerUID);
}

void PlayerBaseUI::SetTextureColor(Color color) { UIUtil::SetColor(cardData.texture_Picture, color); }

// Sets the icon on both sprites; `SetActiveCondition` chooses which one is seen.
void PlayerBaseUI::SetPlayerCondition(ConditionState condition) {
  std::string icon = Card::Utility::GetConditionIcon(condition);
  SetCardIcon(cardData.sprite_Condition, icon, true);
  SetCardIcon(awakening.sprite_Condition, icon, true);
}

void PlayerBaseUI::SetActiveCondition(bool isShown, bool isAwakening) {
  UIUtil::SetActive(cardData.sprite_Condition, isShown && !isAwakening);
  UIUtil::SetActive(awakening.sprite_Condition, isShown && isAwakening);
}

void PlayerBaseUI::SetPlayerHands(CardPtr card) {
  std::string hand = Card::Utility::GetHandText(*card);
  // Hides the plain label only for an awakened card on a layout with extra labels; the awakened
  // label just gets its text.
  ShowText(cardData.label_Hands, hand, !card->IsAwakening() || !HasLabels(awakening));
  UIUtil::SetLabel(awakening.label_Hands, hand);
}

// The other overloads end here, with the position already turned into a name.
void PlayerBaseUI::SetPlayerPosition(const std::string& name, bool isAwakening) {
  isAwakening &= HasLabels(awakening);
  ShowText(position.label_Position, name, !isAwakening);
  ShowText(awakening.label_Position, name, isAwakening);
}

void PlayerBaseUI::SetPlayerPosition(PlayerPosition value, bool isAwakening, bool isEnglish) {
  using namespace Manage::Utility;
  SetPlayerPosition(isEnglish ? GetPositionNameENG(value) : GetPositionName(value), isAwakening);
}

void PlayerBaseUI::SetPlayerPosition(PlayerPosition value, Language language, bool isAwakening) {
  // Korean gives the name from `GetPositionName`; any other language gives the English one.
  SetPlayerPosition(value, isAwakening, language != Language::Korean);
}

void PlayerBaseUI::SetPlayStyle(PlayStyle style, bool isAwakening) {
  SetPlayStyleSprite(style, isAwakening);
  SetPlayStyleLabel(style);
}

void PlayerBaseUI::SetPlayStyleSprite(PlayStyle style, bool isAwakening) {
  playStyle.SetSprite(style);
  UIUtil::SetActive(playStyle.sprite_Style, !isAwakening);
  // The awakened look has no size setting of its own, so it borrows the plain one.
  UnitSub::ShowCommonIcon(awakening.sprite_PlayStyle, Manage::Utility::GetPlayStyleBGName(style, playStyle.enum_Size));
}

void PlayerBaseUI::SetRetiredIcon(bool isRetired, bool isAwakening) {
  // The two conditions exclude each other, so at most one mark is on; for a card that isn't
  // retired both are off.
  UnitSub::ShowRetiredMark(retired.go_RetiredIcon, isRetired && !isAwakening);
  UnitSub::ShowRetiredMark(awakening.go_Rretired, isRetired && isAwakening);
}

void PlayerBaseUI::SetNoTransferIcon(CardPtr card) {
  for (const auto& icon : {cardData.sprite_NoTransfer, awakening.sprite_NoTransfer}) {
    // Replaces the atlas ahead of the icon name, which picks a picture from an atlas.
    if (icon) icon->atlas = Card::Utility::GetPlayerCardIconAtlas();
    SetCardIcon(icon, "CARD_ICON_011_L");
  }
  ShowMark(cardData.sprite_NoTransfer, awakening.sprite_NoTransfer, card->isNoTransfer(), *card);
}

void PlayerBaseUI::SetSpecialFunc(CardPtr card) {
  // `SetCardIcon` hands back the sprite, so the icons are set before `ShowMark` decides on their
  // visibility.
  ShowMark(SetCardIcon(cardData.sprite_SpecialFunc, "CARD_ICON_012"),
           SetCardIcon(awakening.sprite_SpecialFunc, "CARD_ICON_012"), Manage::Utility::GetSpecialFunc(card), *card);
}

void PlayerBaseUI::SetPlayerSpecialMotion(CardPtr card) {
  ShowMark(cardData.sprite_SpecialMotion, awakening.sprite_SpecialMotion, card->isSpecialMotion, *card);
}

void PlayerBaseUI::SetPlayerMonthly(CardPtr card, bool isAwakening) {
  const PlayerDefineEmblemData* emblem =
      card && card->subKind() > 0 ? PlayerDefineEmblemTBL::Find(card->subKind()) : nullptr;
  auto show = [&](const Ref<Label>& label, bool isShown) {
    if (!card) return UIUtil::SetActive(label, false);
    ShowText(label, card->monthly(), isShown && card->isMonthly());
    if (!emblem) return;
    // A colour number below 1 means white: 0 gives white, while 3 is looked up in
    // `ContentsColorTBL`. Without an emblem the label keeps its colour.
    UIUtil::SetColor(label,
                     emblem->monthlyColorNo < 1 ? Color::White() : ContentsColorTBL::GetColor(emblem->monthlyColorNo));
  };
  show(monthly.label_MonthlyNo, !isAwakening);
  show(awakening.label_MonthlyNo, isAwakening);
}

void PlayerBaseUI::SetLiveOverall(CardPtr card) {
  // The sub-kind must be positive before `IsLiveOverall` is asked; 0 counts as not live.
  bool isLive = card->subKind() > 0 && Card::Utility::IsLiveOverall(card->subKind());
  ShowText(liveOverall.label_Overall, std::to_string(card->liveOverall()), isLive);
  UIUtil::SetActive(liveOverall.sprite_liveIcon, isLive);
  // The icon depends on the live value, so it is chosen only for a card that has one.
  if (!isLive) return;
  const PlayerDefineEmblemData* emblem = PlayerDefineEmblemTBL::Find(card->subKind());
  SetCardIcon(liveOverall.sprite_liveIcon, Card::Utility::GetLiveOverallIcon(card->liveOverall(), emblem), true);
}

void PlayerBaseUI::SetPlayerCardKind(CardPtr card) {
  // One look serves both the deco and the bar. If there is none, both sprites keep the pictures
  // they have.
  const CardLook* look = Card::Utility::GetCardLook(card->cardKind(), card->IsAwakening());
  SetCardKindDeco(look);
  SetCardKindBar(look);
  SetThemeEmblem(PlayerDefineEmblemTBL::Find(card->subKind()), card->IsAwakening());
  SetPrimeEffect(card);
}

void PlayerBaseUI::SetCardKindDeco(const CardLook* look) {
  if (look)
    Card::Utility::SetCardBG(cardKind.sprite_KindDeco, Card::Utility::GetCardKindDeco(cardKind.enum_CardKind, look));
}

void PlayerBaseUI::SetCardKindBar(const CardLook* look) {
  if (look) SetCardIcon(cardKind.sprite_KindBar, Card::Utility::GetCardKindBar(cardKind.enum_CardKind, look));
}

void PlayerBaseUI::SetThemeEmblem(const PlayerDefineEmblemData* emblem, bool isAwakening) {
  std::string icon = Card::Utility::GetThemeEmblem(cardKind.enum_CardKind, emblem, isAwakening);
  SetCardIcon(awakening.sprite_ThemeEmblem, icon);
  // The awakened sprite gets the icon for either look; the plain one gets it only if it is about
  // to be shown.
  if (!isAwakening) SetCardIcon(cardKind.sprite_ThemeEmblem, icon, true);
  UIUtil::SetActive(cardKind.sprite_ThemeEmblem, !isAwakening);
}

void PlayerBaseUI::SetPrimeEffect(CardPtr card) {
  // A layout may lack this object, and the call goes straight through the ref, so it is checked
  // first.
  if (cardKind.go_PrimeEff) cardKind.go_PrimeEff->SetActive(LegendPlayerListTBL::IsPrimeLegend(card->playerID()));
}

}  // namespace Unit
