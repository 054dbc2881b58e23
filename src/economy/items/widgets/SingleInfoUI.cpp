/*
 * Shows the item of an offer alone or beside its bonus. Both `Apply` overloads turn their input
 * into two item units and two names for `Show`, which switches between two groups of widgets and
 * fills the visible one with `SetItemIcon` and `SetName`.
 */
#include "economy/items/widgets/SingleInfoUI.h"

#include "app/assets/AppResc.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/shop/ShopOffers.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

namespace {

void SetItemIcon(const Ref<Unit::ItemUnitUI>& cell, const ItemUnit& item) {
  if (!cell) return;
  // Without a tool tip the icon takes no touches. The next call always sets up the icon again,
  // which applies this.
  cell->SetToolTip(nullptr);
  cell->SetItemIconPrefab(AppResc::uiItemIcon128.path, false);
  cell->Apply(item, true);
}

void SetName(const Ref<Label>& label, const Text& name, const ItemUnit& item) {
  // A count of 2 takes the text from `GetItemName`, which gets the count too; a count of 1 or 0
  // uses the given name.
  std::string text = item.itemCount > 1 ? Manage::Utility::GetItemName(item) : name.str();
  // Replaces both a written-out backslash with an n and a real line break, so that the name stays
  // on one line.
  UIUtil::SetLabel(label, Replace(Replace(text, "\\n", " "), "\n", " "));
}

// A missing row gives an empty text, which `Show` takes as no name to set.
Text NameOfItem(const ItemTBLData* item) { return item ? item->itemName : Text(); }

}  // namespace

void SingleInfoUI::Describe(Fields& f) {
  FIELDS(go_NoBonus, noBMainItemUnitUI, label_NoBMainName, go_Bonus, bMainItemUnitUI, label_BMainName, bItemUnitUI,
         label_BName);
}

void SingleInfoUI::Apply(bool isBonus, const ChargeOffer& data) const {
  // A bonus without a table row gets ID 0, which fails the check in `Show` for an ID of at least
  // 1.
  ItemUnit bonus{data.bonusItemData() ? data.bonusItemUID : 0, data.bonusCount};
  Show(isBonus, {data.itemID, data.itemCount}, NameOfItem(data.itemData()), bonus, NameOfItem(data.bonusItemData()));
}

void SingleInfoUI::Apply(bool isBonus, int itemID, int itemCount, StringId itemName, int bonusID, int bonusCount,
                         StringId bonusName) const {
  Show(isBonus, {itemID, itemCount}, itemName, {bonusID, bonusCount}, bonusName);
}

void SingleInfoUI::Show(bool isBonus, ItemUnit item, const Text& itemName, ItemUnit bonus,
                        const Text& bonusName) const {
  UIUtil::SetActive(go_NoBonus, !isBonus);
  UIUtil::SetActive(go_Bonus, isBonus);
  if (!isBonus) {
    SetItemIcon(noBMainItemUnitUI, item);
    if (!itemName.empty()) SetName(label_NoBMainName, itemName, item);
  } else if (bonus.itemID >= 1) {
    SetItemIcon(bMainItemUnitUI, item);
    SetItemIcon(bItemUnitUI, bonus);
    if (itemName.empty() || bonusName.empty()) return;
    SetName(label_BMainName, itemName, item);
    SetName(label_BName, bonusName, bonus);
  }
}
