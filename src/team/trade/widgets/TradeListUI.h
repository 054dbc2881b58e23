#pragma once

#include "team/trade/TradeTypes.h"

class Label;
class PlayerListMenu;
class ScrollView;
class WrapContent;

/// The player or staff cards that the user can give, below the menus for filter and sort.
class TradeListUI : public Component {
 public:
  /// In layouts, `cellTemplate` contains the small card of a cell.
  void Describe(Fields& f) override;
  /// Fills the menus with the entries for that tab.
  void Init(Trade::StateType type);
  /// If the user has no spare card, disables the menus and says where to get some.
  void SetCandidates(Trade::StateType type, int count);
  /// Shows that many cells, from the top.
  void Show(int count);
  /// Fills the cells again, because marks or cards have changed.
  void Redraw();

  // The chosen entries: for players a `PlayerTrade::PositionFilterType` and a `PlayerTrade::PlayerSortType`, for staff
  // a `StyleFilterType` and a `StaffSortType`.
  int filter() const;
  int sort() const;

  /// Gets a cell and the index of its card.
  Callback<Object&, int> onFill;
  Callback<> onMenuChanged;

 private:
  void OnClickScout();
  void OnClickShop();

  Ref<PlayerListMenu> menuFilter, menuSort;
  Ref<Object> cellTemplate, EmptyGroup, btn_Scout;
  Ref<ScrollView> scroll;
  Ref<WrapContent> cells;
  Ref<Label> label_Title, label_Desc, label_Guide;
  bool isStaff_ = false;
};
