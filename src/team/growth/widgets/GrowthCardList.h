#pragma once

#include "cards/growth/UpgradeUtility.h"
#include "cards/utility/CompareUtility.h"

class GrowthCardItem;
class Label;
class PlayerListMenu;
class ScrollView;
class WrapContent;

/// The card list of every growth tab, with menus for the category (roster A, roster B or neither) and for the order. A
/// long press opens a card's details.
class GrowthCardList : public Component {
 public:
  using Category = TeamManage::Upgrade::Category;

  struct SortOption {
    /// The four orders that most tabs offer: highest or lowest price first, highest or lowest overall first.
    static std::vector<SortOption> ByPriceAndOverall();

    Text name;
    std::function<Manage::Utility::CardComparer> compare;
  };

  struct Source {
    /// The cards to list, in any order.
    std::function<CardList(Category)> cards;
    std::vector<SortOption> sorts;
    /// Adds the tab's figures and its mark to a cell that shows the card.
    Callback<GrowthCardItem&, const Ptr<PlayerBase>&> fill;
    Callback<int> onClickCard;
    /// May reorder the sorted cards.
    Callback<CardList&> arrange;
    /// Called when the user has chosen another category or sort order.
    Callback<> onMenuChanged;
  };

  /// In layouts, `cellTemplate` is the template of the tab's own list cells, and `emptyText` the text for an empty
  /// list.
  void Describe(Fields& f) override;
  /// Chooses the first category that has cards, and the first sort; nothing is listed until `Reload`.
  void Initialize(Source source);

  Category category() const;
  /// The index of the chosen sort.
  int sort() const;
  // These three change the menus, but not the cards that are listed.
  void SelectCategory(Category category);
  void SelectSort(int index);
  void SetSorts(std::vector<SortOption> sorts);
  /// Shows the category menu, or in its place the button that picks materials automatically.
  void SetActive_MenuCategory(bool active);
  /// Hides the category menu and leaves its place empty, until the next `Initialize`.
  void HideMenuCategory();
  void SetDesc(const Text& guideLine);
  /// Sets the text of an empty list until the next `Initialize`. Without a `reason`, that text is `emptyText`. A list
  /// that contains only `target` counts as empty.
  void SetEmptyText(const Text& reason = {}, const Ptr<PlayerBase>& target = nullptr);

  /// Asks for the cards again, and scrolls to the first.
  void Reload();
  /// Asks for the cards again, but stays where it is scrolled to.
  void Refresh();
  /// Fills the cells again, because marks or figures have changed.
  void Redraw();
  const CardList& cards() const { return lstPlayer; }

  Event onAutoSelect;

 private:
  void OnSelectCategory(int index);
  void OnSelectSort(int index);
  void OnClickAutoSelect() { onAutoSelect.Raise(object()); }
  void FillCell(Object& cell, int place, int index);

  Ref<PlayerListMenu> menuCategory, menuSort;
  Ref<Object> go_AutoSelect, cellTemplate;
  Ref<ScrollView> scroll;
  Ref<WrapContent> cells;
  Ref<Label> label_Empty, label_Desc, label_Count;
  StringId emptyText{925624};
  Source source_;
  CardList lstPlayer;
  Ptr<PlayerBase> target_;
};
