#include "economy/shop/contents/DirectlyChargePackageItem.h"

#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(DirectlyChargePackageItem)

void DirectlyChargePackageItem::Describe(Fields& f) { FIELDS(itemUI, go_Bonus); }

void DirectlyChargePackageItem::Apply(bool isBonus, const ItemUnit& item) {
  itemUI->Apply(item, true);
  UIUtil::SetActive(go_Bonus, isBonus);
}
