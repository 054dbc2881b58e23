#pragma once

#include "economy/items/boxes/ItemBoxUI.h"
#include "economy/items/widgets/ItemUnitUX.h"

class EquipBase;

/// The price in an item box, in one kind of money; -1 for the others. If several are set, the last one shows.
struct ItemBoxCost {
  int64_t nCash = -1, nGold = -1, nMileage = -1;
};

/// Asks the user before something is done with a piece of equipment, and shows its bonuses and the price.
class MessageItemCostBoxUI : public ItemBoxUI {
 public:
  static Ref<MessageItemCostBoxUI> OpenDialog(int itemId, int itemcount, const BoxMessage& message,
                                              ItemBoxCost cost = {});
  static Ref<MessageItemCostBoxUI> OpenDialog(const EquipBase& eqBase, const BoxMessage& message,
                                              ItemBoxCost cost = {});

  void Describe(Fields& f) override;
  void Init() override;

  void SetItemInfo(int itemID, int itemCount);
  void SetItemStat(int itemID);
  void SetCostInfo(int64_t cash, int64_t gold, int64_t mileage);

 private:
  Unit::ItemUnitUX uiItemUnit;
  Ref<Label> label_ItemName, label_ItemStat;
  Ref<Object> go_CostGroup;
};
