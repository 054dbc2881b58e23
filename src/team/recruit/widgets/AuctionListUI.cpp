/*
 * Keeps the offers and the index of the chosen row, while the scroll view asks for rows by index
 * and Fill supplies them. Code that changes either one also has to call the scroll view.
 */
#include "team/recruit/widgets/AuctionListUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "ui/lists/ScrollViewUI.h"

COMPONENT(AuctionListUI)

void AuctionListUI::Describe(Fields& f) { FIELDS(uiScrollView); }

void AuctionListUI::Apply(Offers offers, int selected) {
  // Set before Refresh, because Fill compares each index with it.
  selected_ = selected;
  Refresh(std::move(offers));
  uiScrollView->ResetPosition();
}

void AuctionListUI::Refresh(Offers offers) {
  offers_ = std::move(offers);
  uiScrollView->onWrapUpdate = {this, [this](Object& row, int, int index) { Fill(row, index); }};
  uiScrollView->onWrapFinish = {this, [this] { onEndReached(); }};
  uiScrollView->SetWrapContents(Count(offers_));
}

void AuctionListUI::SetPrice(int playerID, int64_t price) {
  auto* offer = FindIf(offers_, [&](const auto& it) { return it.playerID == playerID; });
  // The exchange stores the new price and returns the old one, so an unchanged price ends here.
  // Only the first offer with that playerID is updated.
  if (!offer || std::exchange(offer->price, price) == price) return;
  uiScrollView->SortBasedOnScrollMovement();
}

void AuctionListUI::Fill(Object& row, int index) {
  AuctionListItemUI& item = *row.Get<AuctionListItemUI>();
  item.Apply(offers_[index]);
  item.SetSelected(index == selected_);
  item.onClickItem = {this, [this, index] { Select(index); }};
  item.onClickDetail = {this, [this, index] { onClickDetail(offers_[index]); }};
}

void AuctionListUI::Select(int index) {
  // A click on the chosen row makes no sound and doesn't call onClickItem again.
  if (index == selected_) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  selected_ = index;
  uiScrollView->SortBasedOnScrollMovement();
  onClickItem(offers_[index]);
}
