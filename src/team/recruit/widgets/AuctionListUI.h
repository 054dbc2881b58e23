#pragma once

#include "team/recruit/widgets/AuctionListItemUI.h"

namespace Unit {
class ScrollViewUI;
}

/// A list of players, or of the versions of a player's card, in which one row is chosen.
class AuctionListUI : public UIBase {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  void Describe(Fields& f) override;

  /// Starts at the top with that row chosen, without calling `onClickItem`; -1 chooses none.
  void Apply(Offers offers, int selected = 0);
  /// Shows a list that has grown at its end, without scrolling.
  void Refresh(Offers offers);
  void SetPrice(int playerID, int64_t price);
  /// Null if no row is chosen.
  const Auction::DefaultInfo* selected() const { return FindAt(selected_); }

  /// Called when the user chooses another row.
  Callback<const Auction::DefaultInfo&> onClickItem;
  Callback<const Auction::DefaultInfo&> onClickDetail;
  /// Called when the last row comes into view.
  Callback<> onEndReached;

 private:
  const Auction::DefaultInfo* FindAt(int index) const { return HasIndex(offers_, index) ? &offers_[index] : nullptr; }
  void Fill(Object& row, int index);
  void Select(int index);

  Ref<Unit::ScrollViewUI> uiScrollView;
  Offers offers_;
  int selected_ = 0;
};
