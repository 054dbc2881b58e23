#include "economy/items/RewardItemBoxItem.h"

#include "app/assets/AppResc.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RewardItemBoxItem)

void RewardItemBoxItem::Describe(Fields& f) { FIELDS(uiItemUnit, label_ItemName); }

void RewardItemBoxItem::Apply(const ItemUnit& item) {
  uiItemUnit.Init(AppResc::uiItemUnit128EQ.path);
  uiItemUnit.Apply(item, /*check*/ true, /*enableOption*/ true);
  UIUtil::SetLabel(label_ItemName, Manage::Utility::GetItemName(item, {.isLF = true}));
}
