/*
 * Keeps its own sorted list of cards and shows it in a scroll view whose rows are filled on demand
 * by index. `selected_` is an index into that sorted list, so `Apply` sets it back to 0 and
 * reports the first card, while later choices come through `Select`.
 */
#include "team/recruit/selling/AuctionRegistListUI.h"

#include "app/sound/AppSound.h"
#include "cards/utility/CompareUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/widgets/AuctionListItemUI.h"
#include "ui/lists/ScrollViewUI.h"

COMPONENT(AuctionRegistListUI)

void AuctionRegistListUI::Describe(Fields& f) { FIELDS(uiScrollView); }

void AuctionRegistListUI::Apply(CardList cards) {
  cards_ = std::move(cards);
  // Sorts the cards by price. Of those with the same price, the best comes first.
  Sort(cards_, Manage::Utility::GetMultiCompare);
  // The main order is sorted last, so it relies on `Sort` leaving equal prices in the order of the
  // sort before.
  Sort(cards_, Manage::Utility::CompareByPrice);
  selected_ = 0;
  uiScrollView->onWrapUpdate = {this, [this](Object& row, int, int index) { Fill(row, index); }};
  uiScrollView->SetWrapContents(Count(cards_));
  uiScrollView->ResetPosition();
  // An empty list reports no card, so the owner must clear its own view of the chosen one.
  if (!cards_.empty()) onClickRegistItem(cards_.front());
}

void AuctionRegistListUI::Fill(Object& row, int index) {
  AuctionListItemUI& item = *row.Get<AuctionListItemUI>();
  item.ApplyRegistListItem(cards_[index]);
  item.SetSelected(index == selected_);
  // The callbacks hold the index of this fill, so they are set anew whenever the row gets another
  // card.
  item.onClickItem = {this, [this, index] { Select(index); }};
  item.onClickDetail = {this, [this, index] { onClickDetail(cards_[index]); }};
}

void AuctionRegistListUI::Select(int index) {
  if (index == selected_) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  selected_ = index;
  uiScrollView->SortBasedOnScrollMovement();
  onClickRegistItem(cards_[index]);
}
