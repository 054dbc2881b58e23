/*
 * Asks the user to confirm something about an item, showing the item, its bonus text and at most
 * one price. OpenDialog gets the box, fills in the message through the base class, and then sets
 * the item and the price. The box is reused, so the price group is hidden and set up again on each
 * call. The answer goes through ItemBoxUI.
 */
#include "economy/items/boxes/MessageItemCostBoxUI.h"

#include "app/assets/AppResc.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/EquipBase.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

using namespace Manage::Utility;

TEMPLATE("BoxUI/MessageItemCostBox", MessageItemCostBoxUI)

Ref<MessageItemCostBoxUI> MessageItemCostBoxUI::OpenDialog(int itemId, int itemcount, const BoxMessage& message,
                                                           ItemBoxCost cost) {
  auto box = MainUI::ActiveUI<MessageItemCostBoxUI>(UI::MessageItemCostBox, "BoxUI/MessageItemCostBox");
  if (!box) return {};
  box->Apply(message);
  box->SetItemInfo(itemId, itemcount);
  box->SetCostInfo(cost.nCash, cost.nGold, cost.nMileage);
  return box;
}

Ref<MessageItemCostBoxUI> MessageItemCostBoxUI::OpenDialog(const EquipBase& eqBase, const BoxMessage& message,
                                                           ItemBoxCost cost) {
  // A piece of equipment is shown as one item through its item id, so nothing else about that
  // particular piece reaches the box.
  return OpenDialog(eqBase.itemID(), 1, message, cost);
}

void MessageItemCostBoxUI::Describe(Fields& f) {
  ItemBoxUI::Describe(f);
  FIELDS(uiItemUnit, label_ItemName, label_ItemStat, go_CostGroup);
}

// Prepares the item widget with its template once, before SetItemInfo fills it.
void MessageItemCostBoxUI::Init() { uiItemUnit.Init(AppResc::uiItemUnit64EQ.path); }

void MessageItemCostBoxUI::SetItemInfo(int itemID, int itemCount) {
  uiItemUnit.Apply({itemID, itemCount}, /*check*/ true, /*enableOption*/ true);
  if (const ItemTBLData* item = ItemTBL::GetData(itemID)) UIUtil::SetLabel(label_ItemName, item->itemName);
  SetItemStat(itemID);
}

void MessageItemCostBoxUI::SetItemStat(int itemID) {
  UIUtil::SetLabel(label_ItemStat, Equip::Utility::GetBonusText(itemID));
}

void MessageItemCostBoxUI::SetCostInfo(int64_t cash, int64_t gold, int64_t mileage) {
  constexpr StringId kTotal{900415};
  // The order decides which price wins, because each one that is set overwrites the one before.
  // With nCash = 100 and nGold = 500, the group ends up showing 500 with the gold entry's icon.
  const std::pair<int64_t, const char*> prices[] = {
      {cash, "CASH_GOLD_002"}, {gold, "CASH_GOLD_001"}, {mileage, "MILEAGE"}};
  // Hidden first, so that a call without a price doesn't show the one from the last call.
  UIUtil::SetActive(go_CostGroup, false);
  for (auto [price, icon] : prices) {
    // Only -1 means that there is no price. A price of 0 is shown as 0.
    if (price == -1) continue;
    UIUtil::SetActive(go_CostGroup, true);
    UIUtil::SetLabel(go_CostGroup, "Label_CostTitle", kTotal);
    UIUtil::SetLabel(go_CostGroup, "Label_Cost", GetMoneyText(price));
    UIUtil::SetSprite(go_CostGroup, "Sprite_CostIcon", icon);
  }
}
