#pragma once

#include "economy/market/widgets/AuctionListItemUI.h"

namespace Unit {
class ScrollViewUI;
}

/// A list of the market in which one row is chosen: of players, or of the versions of one.
class AuctionListUI : public UIBase {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  void Describe(Fields& f) override;

  /// Starts at the top with that row chosen, which nobody is told; -1 chooses none.
  void Apply(Offers offers, int selected = 0);
  /// Takes a longer list of the same beginning, and stays where it is.
  void Refresh(Offers offers);
  void SetPrice(int playerID, int64_t price);
  /// Null in an empty list.
  const Auction::DefaultInfo* selected() const { return FindAt(selected_); }

  /// The user has chosen another row.
  Callback<const Auction::DefaultInfo&> onClickItem;
  Callback<const Auction::DefaultInfo&> onClickDetail;
  /// The last row has come into view.
  Callback<> onEndReached;

 private:
  const Auction::DefaultInfo* FindAt(int index) const { return HasIndex(offers_, index) ? &offers_[index] : nullptr; }
  void Fill(Object& row, int index);
  void Select(int index);

  Ref<Unit::ScrollViewUI> uiScrollView;
  Offers offers_;
  int selected_ = 0;
};
