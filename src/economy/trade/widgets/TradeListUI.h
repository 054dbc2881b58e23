#pragma once

#include "economy/trade/TradeTypes.h"

class Label;
class PlayerListMenu;
class ScrollView;
class WrapContent;

/// The cards that may be given, players or staff, below their filter and sort menus.
class TradeListUI : public Component {
 public:
  /// In layouts, `cellTemplate` holds the small card of a cell.
  void Describe(Fields& f) override;
  /// Fills the menus of that tab.
  void Init(Trade::StateType type);
  /// Without a spare card the menus rest, and the list says where to get some.
  void SetCandidates(Trade::StateType type, int count);
  /// Shows so many cells, from the top.
  void Show(int count);
  /// Fills the cells again: marks or cards have changed.
  void Redraw();

  // A value of the tab's own enumeration.
  int filter() const;
  int sort() const;

  /// A cell and the index of its card.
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
