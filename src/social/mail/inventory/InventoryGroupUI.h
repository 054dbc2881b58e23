#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemData.h"

class Button;
class Label;
class ScrollView;
class WrapContent;

namespace Unit {
class ItemUnitUI;
}

/// The user's items, and beside them the chosen one with what can be done with it.
class InventoryGroupUI : public UIBase {
 public:
  using ItemList = std::vector<Ptr<ItemData>>;
  struct Actions {
    /// Called when the user switches a tab on or off.
    Callback<ITEM_FILTER_TYPE> type;
    Callback<const Ptr<ItemData>&> use, remove;
  };

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(Actions newActions) { actions = std::move(newActions); }
  /// Lists the items; the chosen one stays chosen if it is still among them.
  void Refresh(ItemList dataList);
  void OnSelect(const Ptr<ItemData>& data);

 private:
  void Fill(Object& cell, int place, int index);
  void Filter(ITEM_FILTER_TYPE type);
  void OnPackage() { Filter(ITEM_FILTER_TYPE::Package); }
  void OnPlayer() { Filter(ITEM_FILTER_TYPE::RandomPack); }
  void OnItem() { Filter(ITEM_FILTER_TYPE::Item); }
  void OnMoneyPack() { Filter(ITEM_FILTER_TYPE::MoneyPack); }
  void OnUse();
  void OnDelete();
  void OnClick_PlayerList();
  void OnClick_MoveEquipManage();

  Ref<Object> label_Empty, SelectItemGroup, nullItemGroup;
  Ref<Label> label_SelectItemTitle, label_SelectItemDesc;
  Ref<Button> button_UseBtn, btn_PlayerList;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<ScrollView> scroll;
  Ref<WrapContent> cells;
  Actions actions;
  ItemList itemListDatas;
  Ptr<ItemData> SelectedItemData;
};
