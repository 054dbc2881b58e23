/*
 * Lists the user's cards with roster tabs, a position filter and a sort order. A tap on an option
 * doesn't change the copies kept here: it goes out through a callback, and the new value comes
 * back with the next `Apply`. `Init` links the row filling and the option boxes and has to run
 * before the list is used. The goggles toggle stands apart from this and is kept in `Preferences`.
 */
#include "team/equipment/player/EquipmentPlayerSelectStepUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/WithSound.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/equipment/SetInfo.h"
#include "cards/lists/PlayerSelectPlayerInfoItemUI.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Preferences.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipmentPlayerSelectStepUI)

namespace {

/// The setting that says whether matches show the goggles that players wear.
constexpr const char* kShownInMatch = "InGame_Display_Goggle";

// A setting that was never saved counts as 0, so goggles are hidden by default.
bool IsShownInMatch() { return Preferences::GetInt(kShownInMatch, 0) > 0; }

}  // namespace

void EquipmentPlayerSelectStepUI::Describe(Fields& f) {
  FIELDS(uiRosterFilterItems, label_curFilterName, label_curSortName, uiScrollView, uiWrapContent, uiNullGroup,
         uiPlayerFilterBox, uiPlayerSortBox, toggle_InGame);
  f("OnRosterA", this, [this] { OnRoster(RosterType::RosterA); });
  f("OnRosterB", this, [this] { OnRoster(RosterType::RosterB); });
  f("OnNoRoster", this, [this] { OnRoster(RosterType::None); });
  f("OnClickNextStep", this, AppSound::With(UIEffectSound::MenuSelect, onNextStep));
  METHOD(OnClickPosFilterBoxOpen);
  METHOD(OnClickPlayerSortBoxOpen);
  METHOD(OnInGameOnOff);
}

void EquipmentPlayerSelectStepUI::Init() {
  uiWrapContent->onFill = {this, &EquipmentPlayerSelectStepUI::FillRow};
  uiPlayerFilterBox->Init();
  // The lambda looks up `onPosFilter` when the user chooses, so the owner can set it after `Init`.
  uiPlayerFilterBox->onChoose = {this, [this](PlayerFilterType type) { onPosFilter(type); }};
  uiPlayerSortBox->Init();
  uiPlayerSortBox->onChoose = {this, [this](PlayerSortType type) { onPlayerSort(type); }};
  toggle_InGame->SetQuietly(IsShownInMatch());
}

void EquipmentPlayerSelectStepUI::Apply(const PlayerEquipManage::SetInfo& setInfo, CardList cards) {
  // The options are copied first because the filter, the tab and the labels below read the
  // members.
  std::tie(sort_, filter_, roster_) =
      std::tuple(setInfo.playerSetInfo.sortType, setInfo.playerSetInfo.filterType, setInfo.playerSetInfo.rosterType);
  selectedUID_ = setInfo.selPlayerUID();
  // The cards arrive already chosen by roster and sorted; only the position filter is applied
  // here.
  cards_ = Those(cards, [&](const auto& card) { return Equip::Utility::IsFilter(filter_, *card); });
  At(uiRosterFilterItems, roster_)->SetQuietly(true);
  UIUtil::SetLabel(label_curFilterName, Equip::Utility::GetOptionName(filter_));
  UIUtil::SetLabel(label_curSortName, Equip::Utility::GetOptionName(sort_));
  UIUtil::SetActive(uiNullGroup, cards_.empty());
  uiPlayerFilterBox->Close();
  uiPlayerSortBox->Close();
  uiScrollView->ResetPosition();
  // Comes after `cards_` is replaced, since `FillRow` looks up its card there by index.
  uiWrapContent->SetCount(Count(cards_));
}

void EquipmentPlayerSelectStepUI::SetPlayerSelected(int uID) {
  // Keeps the cards and their count and only fills the rows again, so that the mark moves.
  selectedUID_ = uID;
  uiWrapContent->Refill();
}

void EquipmentPlayerSelectStepUI::FillRow(Object& row, int /*place*/, int index) {
  auto item = row.Get<PlayerSelectPlayerInfoItemUI>();
  const Ptr<PlayerBase>& card = At(cards_, index);
  item->Apply(card);
  // Set on each fill, because a row may have shown another card before.
  item->SetSelected(card->uniqueID == selectedUID_);
  item->onClickUID = {this, [this](int uID) { onClickCard(uID); }};
}

void EquipmentPlayerSelectStepUI::OnRoster(RosterType type) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Keeps the old roster marked for now. If the user doesn't have the other one, the change is refused.
  At(uiRosterFilterItems, roster_)->SetQuietly(true);
  onRosterFilter(type);
}

void EquipmentPlayerSelectStepUI::OnClickPosFilterBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiPlayerFilterBox->Apply(filter_);
}

void EquipmentPlayerSelectStepUI::OnClickPlayerSortBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiPlayerSortBox->Apply(sort_);
}

void EquipmentPlayerSelectStepUI::OnInGameOnOff() {
  constexpr StringId kShown{932147}, kHidden{932148};
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Flips the stored value, then reads it back for the toggle and the message. For example, a
  // stored 0 becomes 1, the toggle goes on and the message is `kShown`; the next tap stores 0
  // again.
  Preferences::SetInt(kShownInMatch, !IsShownInMatch());
  toggle_InGame->SetQuietly(IsShownInMatch());
  MessageUI::ActiveBriefly(IsShownInMatch() ? kShown : kHidden);
}
