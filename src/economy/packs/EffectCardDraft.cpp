/*
 * Opens a pack of players or staff and spreads the cards over as many pages as the slots require.
 * Begin stores both lists and tears the wrapper; each page then takes its cards from the front of
 * the lists, so what is left in them is what is still to be shown. Prices are added up as the
 * cards turn up, and at the end of a page the user can go on or close.
 */
#include "economy/packs/EffectCardDraft.h"

#include "app/sound/AppSound.h"
#include "cards/staff/StaffBase.h"
#include "economy/packs/DraftSlotUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectCardDraft", EffectCardDraft)

namespace {

template <class List>
auto TakeFirst(List& cards) {
  // A copy, because erasing the entry would leave a reference dangling. The list must not be
  // empty.
  auto first = cards.front();
  cards.erase(cards.begin());
  return first;
}

bool HasGoodCard(const auto& cards) {
  return std::ranges::any_of(cards, [](const auto& card) { return card->isGoodCard(); });
}

}  // namespace

Ref<EffectCardDraft> EffectCardDraft::Open(const CardList& obtainCards, int openItemID) {
  return Open(obtainCards, {}, openItemID);
}

Ref<EffectCardDraft> EffectCardDraft::Open(const StaffList& obtainCards, int openItemID) {
  return Open({}, obtainCards, openItemID);
}

Ref<EffectCardDraft> EffectCardDraft::Open(const CardList& players, const StaffList& staff, int openItemID) {
  // The lists are captured by value, so the opening doesn't depend on the caller's lists still
  // existing when it runs.
  Openings::WhenFree([players, staff, openItemID] {
    auto effect = MainUI::ActiveUI<EffectCardDraft>(UI::CardDraft, "EffectUI/EffectCardDraft");
    if (effect) effect->Begin(players, staff, openItemID);
  });
  return MainUI::GetUI<EffectCardDraft>(UI::CardDraft);
}

void EffectCardDraft::Describe(Fields& f) {
  CardRevealUI::Describe(f);
  FIELDS(AuctionGroup, Label_Auction_Price, button_Close, button_Next);
  METHOD(OnClick_Next);
}

void EffectCardDraft::Begin(CardList players, StaffList staff, int openItemID) {
  pbList = std::move(players);
  staffList = std::move(staff);
  int count = Count(pbList) + Count(staffList);
  // Judged over the whole pack, so a good card on a later page also counts. It must happen before
  // ShowPage, because FillSlot empties the lists.
  TearOpen(openItemID, HasGoodCard(pbList) || HasGoodCard(staffList));
  // With 10 slots, a single card gets the first clip, 2 to 10 cards the second, and 11 or more the
  // third.
  ShowPage(count == 1 ? "Eff_Card_Add_01" : count <= Count(slots) ? "Eff_Card_Add_02" : "Eff_Card_Add_03");
}

void EffectCardDraft::ShowPage(std::string_view clip) {
  // Asked before the page takes its cards: the total is hidden once only staff are left.
  UIUtil::SetActive(AuctionGroup, !pbList.empty());
  UIUtil::SetActive(button_Close, false);
  UIUtil::SetActive(button_Next, false);
  // The total is that of one page, not of the pack.
  totalPrice = 0;
  Label_Auction_Price->SetForce(0);
  // With 10 slots, 25 cards make pages of 10, 10 and 5.
  Reveal(std::min(Count(slots), Count(pbList) + Count(staffList)), clip);
}

void EffectCardDraft::FillSlot(DraftSlotUI& slot, int) {
  // Players come before staff. The index isn't needed, as the slots are filled in order and
  // ShowPage asks for no more cards than the lists hold.
  pbList.empty() ? slot.Apply(TakeFirst(staffList)) : slot.Apply(TakeFirst(pbList));
}

void EffectCardDraft::OnTurnedUp(DraftSlotUI& slot) {
  totalPrice += slot.price();
  // Counts up from the total before this card: 300 after 500 runs from 500 to 800.
  Label_Auction_Price->Set(totalPrice - slot.price(), totalPrice, true);
}

void EffectCardDraft::OnRevealed() {
  UIUtil::SetActive(button_Close, !hasMore());
  UIUtil::SetActive(button_Next, hasMore());
}

void EffectCardDraft::OnClick_Next() {
  // The cards of this page may already be out of the lists, so starting the next page now would
  // skip those not yet turned up.
  if (isActiveCardOpen()) return;
  AppSound::PlayUISound(UIEffectSound::Next);
  ShowPage("Eff_Card_Add_04");
}
