/*
 * Runs a draft on one screen that is refreshed for each step. Open shows a step at once or queues
 * it, and Active then merges the picks, resets the choice and the buttons and starts the reveal.
 * OnClick_Select keeps the choice in selIndex and OnClick_Next sends it; the next step comes in
 * through Open with the picked card. Between steps seInfo holds the cards picked so far.
 */
#include "economy/packs/EffectCardDraft_SE.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/packs/DraftSlotUI.h"
#include "economy/packs/EffectCardDraft_SE_Result2.h"
#include "economy/packs/EffectCardDraft_SE_SelectList.h"
#include "economy/packs/OpeningMessages.h"
#include "economy/shop/tables/RuleRosterTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("EffectUI/EffectCardDraft_SE", EffectCardDraft_SE)

namespace {

using Category = ITEM_EFFECT_CATEGORY;

Category KindOf(const Net::DraftSelectInfo& draft) { return Manage::Utility::GetItemCategoryByID(draft.openItemID); }

}  // namespace

Ref<EffectCardDraft_SE> EffectCardDraft_SE::Open(const Net::DraftSelectInfo& info, const Ptr<PlayerBase>& selCard) {
  // Captures copies, because the call may have to wait in the queue after the arguments are gone.
  auto show = [info, selCard] {
    auto effect = MainUI::ActiveUI<EffectCardDraft_SE>(UI::CardDraft_SE, "EffectUI/EffectCardDraft_SE");
    if (effect) effect->Active(info, selCard);
  };
  auto shown = MainUI::IsActiveUI(UI::CardDraft_SE) ? MainUI::GetUI<EffectCardDraft_SE>(UI::CardDraft_SE) : nullptr;
  // A further step of the draft on screen must skip the queue: WhenFree counts this screen as
  // watched and IsClosable refuses until the last step, so a queued step would wait for itself. A
  // new draft that arrives while a finished one is still shown does wait.
  bool isNextStep = shown && (selCard || !shown->seInfo.isEnd());
  isNextStep ? show() : Openings::WhenFree(show);
  return MainUI::GetUI<EffectCardDraft_SE>(UI::CardDraft_SE);
}

void EffectCardDraft_SE::Describe(Fields& f) {
  CardRevealUI::Describe(f);
  FIELDS(selectCards, goNext, goResult, goResult2, goCards, Label_SelectPosition, Label_Step, Label_Auction_Price,
         button_Next, button_Close);
  METHOD(OnClick_Next);
}

void EffectCardDraft_SE::Init() {
  for (int index = 0; const auto& slot : slots) slot->ListenTo({this, &EffectCardDraft_SE::OnClick_Select}, index++);
}

void EffectCardDraft_SE::Active(const Net::DraftSelectInfo& info, const Ptr<PlayerBase>& selCard) {
  // Takes the earlier picks out of seInfo before it is overwritten below. Two earlier picks, none
  // in the message and a selCard make three; without selCard the list starts from the message
  // alone, so nothing of an older draft remains.
  CardList picks = selCard ? std::move(seInfo.obtainCards) : CardList{};
  std::ranges::copy(info.obtainCards, std::back_inserter(picks));
  if (selCard) picks.push_back(selCard);
  seInfo = info;
  seInfo.obtainCards = std::move(picks);
  // An index from the previous step would point at a different card.
  selIndex = -1;

  bool isRoster = KindOf(seInfo) == Category::CardPack_Roster;
  UIUtil::SetActive(goNext, !seInfo.isEnd());
  UIUtil::SetActive(goResult, seInfo.isEnd() && !isRoster);
  UIUtil::SetActive(goResult2, seInfo.isEnd() && isRoster);
  UIUtil::SetActive(goCards, !(seInfo.isEnd() && isRoster));
  UIUtil::SetActive(button_Next, false);
  UIUtil::SetActive(button_Close, false);
  ShowPicks();
  ShowTexts();
  selCard ? AppSound::PlayUISound(UIEffectSound::Card_Draft_Open) : TearOpen(seInfo.openItemID, false);
  seInfo.isEnd() ? ShowEnd() : ShowCards();
}

void EffectCardDraft_SE::ShowCards() {
  // Keeps the count within both the slots and the cards. Cards without a slot are left out of the
  // total too.
  int count = std::min(Count(slots), Count(shownCards()));
  int64_t totalPrice = 0;
  for (const auto& card : std::span(shownCards()).first(count)) totalPrice += card->price;
  UIUtil::SetLabel(Label_Auction_Price, Manage::Utility::GetMoneyText(totalPrice));
  Reveal(count, seInfo.selectCount == 0 ? "Eff_Card_Add_SE_01" : "Eff_Card_Add_SE_02");
}

void EffectCardDraft_SE::FillSlot(DraftSlotUI& slot, int index) { slot.Apply(shownCards()[index]); }

void EffectCardDraft_SE::ShowPicks() {
  bool isListed = !seInfo.isEnd() && KindOf(seInfo) == Category::PlayerPack_Select;
  for (int index = 0; const auto& entry : selectCards)
    entry->Apply(isListed ? AtOrEmpty(seInfo.obtainCards, index++) : nullptr);
}

void EffectCardDraft_SE::ShowTexts() {
  constexpr StringId kPickAny{936549}, kStepOf{936544};
  const ItemTBLData* item = Manage::Utility::GetItemData(seInfo.openItemID);
  bool isRoster = KindOf(seInfo) == Category::CardPack_Roster, isFree = KindOf(seInfo) == Category::PlayerPack_Select;
  // Here selectCount is the step to look up. The roster result looks up the same rules by a card's
  // place in the list, so picks have to stay in order.
  const RuleRosterData* step = isRoster ? RuleRosterTBL::GetData(item->itemEffectValue, seInfo.selectCount) : nullptr;
  UIUtil::SetLabel(Label_SelectPosition, step ? Text(step->desc) : isFree ? Text(kPickAny) : Text(""));
  UIUtil::SetLabel(Label_Step, isRoster || isFree
                                   ? Manage::Utility::GetStringFormat(kStepOf, seInfo.selectCount, seInfo.openItemCount)
                                   : "");
}

void EffectCardDraft_SE::ShowEnd() {
  if (KindOf(seInfo) != Category::CardPack_Roster) return ShowCards();
  StopRevealing();
  AppSound::PlayUISound(UIEffectSound::TeamPackage25);
  // Set before ApplyData, so that a finish that came at once would not be overwritten. IsClosable
  // refuses until onListed clears it.
  isListing_ = true;
  auto onListed = [this] {
    isListing_ = false;
    UIUtil::SetActive(button_Close, true);
  };
  goResult2->ApplyData(Manage::Utility::GetItemData(seInfo.openItemID), seInfo.obtainCards, {this, onListed});
}

void EffectCardDraft_SE::OnRevealed() {
  UIUtil::SetActive(button_Close, seInfo.isEnd());
  if (seInfo.isEnd()) return;
  for (const auto& slot : slots) slot->ShowChoice(DraftSlotUI::Choice::Open);
}

bool EffectCardDraft_SE::IsClosable() const { return CardRevealUI::IsClosable() && seInfo.isEnd() && !isListing_; }

void EffectCardDraft_SE::OnClick_Select(int idx) {
  if (isActiveCardOpen()) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  // During the draft a first click chooses a card and a second one flips it: from selIndex -1,
  // clicking card 2 selects it and clicking it again turns it. After the end one click is enough.
  if (seInfo.isEnd() || idx == selIndex) slots[idx]->Flip();
  if (seInfo.isEnd()) return;
  selIndex = idx;
  for (int index = 0; const auto& slot : slots)
    slot->ShowChoice(index++ == idx ? DraftSlotUI::Choice::Taken : DraftSlotUI::Choice::Passed);
  UIUtil::SetActive(button_Next, true);
}

void EffectCardDraft_SE::OnClick_Next() {
  if (isActiveCardOpen() || !HasIndex(seInfo.selectCards, selIndex)) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // For an offered card uniqueID is its slot in the message, not the id of an owned card.
  Net::GProtocol::OnSend_N_CARD_SELECT(seInfo.selectCards[selIndex]->uniqueID);
}
