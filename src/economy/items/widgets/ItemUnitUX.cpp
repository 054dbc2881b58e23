/*
 * Makes an item cell from a template at a given place and fills it later. `Init` has to come
 * before `Apply` unless the cell is already set, since `Apply` does nothing without one.
 */
#include "economy/items/widgets/ItemUnitUX.h"

#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

void ItemUnitUX::Describe(Fields& f) { FIELDS(goItemRoot, gcItemUnit); }

void ItemUnitUX::Init(const UIResc& resc, bool active) {
  if (!gcItemUnit) gcItemUnit = UIBase::MakeUI<ItemUnitUI>(goItemRoot, resc, active);
}

void ItemUnitUX::Apply(const ItemUnit& item, bool check, bool enableOption) const {
  if (!gcItemUnit) return;
  if (check) UIUtil::SetActive(goItemRoot, item.isValid());
  // A hidden place isn't filled; without a root there is nothing to check, and the cell is filled.
  if (!goItemRoot || goItemRoot->activeSelf()) gcItemUnit->Apply(item, enableOption);
}

}  // namespace Unit
