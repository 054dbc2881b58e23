#pragma once

#include "economy/items/exchange/ItemExchangeManager.h"
#include "ui/screens/UIBase.h"

class Button;
class ComboSelectBoxUI;
class ScrollView;
class WrapContent;

/// The offers of the item exchange, one list at a time.
class ItemExchangeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply(const std::vector<const ItemExchangeData*>& datalist);
  void SetSelectItemType(ItemExchangeFilterType type);
  void OnClickComboBoxOpen();

  Callback<ItemExchangeFilterType> onFilterAction;
  Callback<const ItemExchangeData&, int> onExchangeAction;

 private:
  void OnFilterSelect(uint8_t index);
  void Fill(Object& row, int place, int index);

  Ref<ComboSelectBoxUI> uiComboBox;
  Ref<Button> button_SelectType;
  Ref<Object> label_Empty;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  ItemExchangeFilterType currFilterIndex = ItemExchangeFilterType::Package;
  /// The ids of the listed offers. The offers themselves are replaced whenever the server sends them.
  std::vector<int> offers;
};
