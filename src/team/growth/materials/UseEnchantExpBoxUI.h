#pragma once

#include "team/growth/materials/MaterialChoice.h"
#include "ui/boxes/PopupUI.h"

class EnchantExpItem;
class Label;
class ScrollView;
struct ItemData;

/// Lets the user say how many of each experience item to use up for a card.
class UseEnchantExpBoxUI : public PopupUI {
 public:
  using SelectItems = Callback<const MaterialChoice::Items&>;

  /// Works on a copy of the choice, and hands its items back on OK.
  static Ref<UseEnchantExpBoxUI> Open(const MaterialChoice& choice, std::vector<Ptr<ItemData>> items,
                                      SelectItems selectItems);

  void Describe(Fields& f) override;

 private:
  void ApplyItems(std::vector<Ptr<ItemData>> items);
  void ChangeUseCount(int itemID, int selectCount);
  void ShowCounts();
  void OnOk() override;

  Ref<ScrollView> scroll;
  Ref<EnchantExpItem> go_ItemPrefab;
  Ref<Label> label_Total;
  std::vector<Ref<EnchantExpItem>> lstItems;
  MaterialChoice choice_;
  SelectItems selectItems;
};
