#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

namespace Unit {
class ScrollViewUI;
}

/// The cards that the user can put up for sale, the most expensive first. One of them is chosen.
class AuctionRegistListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Lists the cards, with the first one chosen.
  void Apply(CardList cards);

  /// Called when a card is chosen, also by `Apply`.
  Callback<const Ptr<PlayerBase>&> onClickRegistItem;
  Callback<const Ptr<PlayerBase>&> onClickDetail;

 private:
  void Fill(Object& row, int index);
  void Select(int index);

  Ref<Unit::ScrollViewUI> uiScrollView;
  CardList cards_;
  int selected_ = 0;
};
