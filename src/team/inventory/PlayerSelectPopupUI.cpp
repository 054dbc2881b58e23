/*
 * Runs a popup in which the user picks one card from roster A, roster B or the cards in neither.
 * `Open` shows the first tab and stores the slot and the callbacks. Clicking a card fills a
 * preview with a front and a back and decides whether the select button is enabled. Confirming
 * hides the popup, then hands the previewed card and the slot to the callback.
 */
#include "team/inventory/PlayerSelectPopupUI.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "cards/lists/PlayerListGroupUI.h"
#include "cards/rosters/RosterManager.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Panel.h"
#include "engine/ui/Toggle.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerSelectPopupUI", PlayerSelectPopupUI)

Ref<PlayerSelectPopupUI> PlayerSelectPopupUI::Open(uint8_t slotIndex, OnSelect onSelect, dgMsgInvoke onRosterB) {
  auto popup = MainUI::ActiveUI<PlayerSelectPopupUI>(UI::PlayerSelectPopupUI, "TeamManage/PlayerSelectPopupUI");
  if (!popup) return {};
  popup->Setup_StaticText();
  // Calls `ShowTab` directly, because `OnClickTab` does nothing when the tab is already current,
  // as roster A is from the start, and the list would stay unfilled.
  popup->ShowTab(Type::RosterA);
  popup->selectSlotIndex = slotIndex;
  popup->onClickSelectPlayer = std::move(onSelect);
  popup->onClickRosterB = std::move(onRosterB);
  return popup;
}

CardList PlayerSelectPopupUI::GetPlayerList(Type tab, Fillter filter) {
  const CardManager& owned = CardManager::Inst();
  CardList cards = tab == Type::NonRoster ? owned.GetNonRosterPlayers() : owned.GetRosterPlayers(ToInt(tab));
  if (filter != Fillter::All) {
    // Erases cards whose role differs from the wanted one. For `Batter` the right side is false,
    // so pitchers, with true on the left, are removed.
    std::erase_if(cards, [&](const auto& card) { return card->isPitcher() != (filter == Fillter::Pitcher); });
  }
  return cards;
}

void PlayerSelectPopupUI::Describe(Fields& f) {
  FIELDS(panel, frontCardPos, frontCard, backCardPos, backCard, empty, btn_Select, listGroupUI, toggle_RosterA,
         toggle_RosterB, toggle_NonRoster, label_RosterA, label_RosterB, label_NonRoster, label_OKTitle,
         label_EmptySlot);
  METHOD(OnClick_Tap_RosterA);
  METHOD(OnClick_Tap_RosterB);
  METHOD(OnClick_Tap_Inven);
  METHOD(OnClick_SelectPlayer);
  METHOD(OnClick_Close);
}

void PlayerSelectPopupUI::Init() {
  listGroupUI->Init();
  listGroupUI->onClickPlayerCard = {this, &PlayerSelectPopupUI::OnClick_Card};
  frontCard->onClick = {this, [this](int) { FlipPlayerCard(true); }};
  backCard->onClick = {this, [this](int) { FlipPlayerCard(false); }};
}

void PlayerSelectPopupUI::Setup_StaticText() {
  constexpr StringId kRosterA{925801}, kRosterB{925802}, kReserves{925803}, kOk{900081}, kPickFromList{925901};
  UIUtil::SetLabel(label_RosterA, kRosterA);
  UIUtil::SetLabel(label_RosterB, kRosterB);
  UIUtil::SetLabel(label_NonRoster, kReserves);
  UIUtil::SetLabel(label_OKTitle, kOk);
  UIUtil::SetLabel(label_EmptySlot, kPickFromList);
}

void PlayerSelectPopupUI::OnClickTab(Type tab) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Without roster B the current tab stays. The offer appears only if the opener gave a callback
  // to receive the answer.
  if (tab == Type::RosterB && !RosterManager::Inst().IsValidRoster(2)) {
    if (onClickRosterB) TeamManage::Utility::Open_Offer_RosterB(onClickRosterB);
  } else if (tab != selectTap) {
    ShowTab(tab);
  }
}

void PlayerSelectPopupUI::ShowTab(Type tab) {
  selectTap = tab;
  SetToggle(tab);
  // `OnClick_Card` ignores the uid that is already selected. Without this reset, a card chosen
  // before the switch could not be previewed again afterwards.
  selectPlayerUID = 0;
  Apply_SelectCard(nullptr);
  listGroupUI->Apply(GetPlayerList(tab, Fillter::All), {});
}

void PlayerSelectPopupUI::SetToggle(Type tab) {
  toggle_RosterA->SetQuietly(tab == Type::RosterA);
  toggle_RosterB->SetQuietly(tab == Type::RosterB);
  toggle_NonRoster->SetQuietly(tab == Type::NonRoster);
}

void PlayerSelectPopupUI::OnClick_Card(int uid, bool) {
  if (std::exchange(selectPlayerUID, uid) != uid) Apply_SelectCard(CardManager::Inst().FindCard(uid));
}

void PlayerSelectPopupUI::Apply_SelectCard(const Ptr<PlayerBase>& card) {
  UIUtil::SetActive(empty, !card);
  UIUtil::SetActive(frontCardPos, static_cast<bool>(card));
  UIUtil::SetActive(backCardPos, false);
  // Both sides are filled now, so flipping only has to switch which one is visible. A new card
  // starts with its front.
  if (card) frontCard->Apply(card);
  if (card) backCard->Apply(card);
  UIUtil::SetButton(btn_Select, !CheckSelectCardState(card));
}

bool PlayerSelectPopupUI::CheckSelectCardState(const Ptr<PlayerBase>& card) {
  constexpr int kNotSelectable = 925639, kIsRented = 813001;
  // No card counts as refused, but silently: the select button is off while the preview is empty.
  if (!card) return true;
  // The enchant limit is tested first, so a rental card that has reached it gets that message and
  // not the one about rental.
  int refusal = card->playerEnchant >= kMaxEnchant ? kNotSelectable : card->isRentalCard() ? kIsRented : 0;
  if (refusal) MessageUI::Active(StringId{refusal});
  return refusal != 0;
}

void PlayerSelectPopupUI::FlipPlayerCard(bool toBack) {
  UIUtil::SetActive(frontCardPos, !toBack);
  UIUtil::SetActive(backCardPos, toBack);
}

void PlayerSelectPopupUI::OnClick_SelectPlayer() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Closes before the callback, which may open this popup again for the next slot.
  OnClose();
  // Passes a `Ptr` of its own, so the callback keeps the chosen card even if the preview changes
  // meanwhile.
  onClickSelectPlayer(Ptr<PlayerBase>(frontCard->playerBase), selectSlotIndex);
}

// Only hides the popup. The preview and the slot keep their values, which `OnClick_SelectPlayer`
// relies on when it reads them after closing.
void PlayerSelectPopupUI::OnClose() { SetActive(false); }
