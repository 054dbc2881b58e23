#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

namespace Unit {
class ScrollViewUI;
}

/// The cards that the user may list, the dearest first. One of them is chosen.
class AuctionRegistListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Chooses the first.
  void Apply(CardList cards);

  /// A card was chosen, also by `Apply`.
  Callback<const Ptr<PlayerBase>&> onClickRegistItem;
  Callback<const Ptr<PlayerBase>&> onClickDetail;

 private:
  void Fill(Object& row, int index);
  void Select(int index);

  Ref<Unit::ScrollViewUI> uiScrollView;
  CardList cards_;
  int selected_ = 0;
};
