/*
 * Shows an item with its name and amount, and marks how often it has been chosen and whether it is
 * selected.
 */
#include "economy/shop/userpackages/PackageListItem.h"

#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/PackageListItem", PackageListItem)

void PackageListItem::Describe(Fields& f) {
  FIELDS(itemUI, label_Name, label_Chosen, checkIcon, selIcon);
  METHOD(OnClickItem);
}

void PackageListItem::Apply(const UserPackage::UserPackageItem& newItem) {
  item = newItem;
  // The amount is passed as 0 here; the name below carries the real one.
  itemUI->Apply({item.nItemID, 0}, true);
  UIUtil::SetLabel(label_Name, Manage::Utility::GetItemName(item.nItemID, item.nItemCount, {.isLineBreak = true}));
  // Clears the marks of an item shown here before.
  Mark(0, false);
}

void PackageListItem::Mark(int chosen, bool isSelected) {
  UIUtil::SetActive(checkIcon, chosen > 0);
  UIUtil::SetLabel(label_Chosen, Format("{0}", chosen));
  UIUtil::SetActive(selIcon, isSelected);
}
