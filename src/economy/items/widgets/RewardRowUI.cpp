/*
 * Rebuilds a row of reward cells: removes the former ones, copies the template for each valid
 * item, and decides whether the notice shows.
 */
#include "economy/items/widgets/RewardRowUI.h"

#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/World.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Item/RewardRow", RewardRowUI)

void RewardRowUI::Describe(Fields& f) { FIELDS(goItems, cell, label_Empty, emptyId); }

void RewardRowUI::Apply(std::span<const ItemUnit> items) {
  for (const Ref<Object>& former : goItems->childList()) Destroy(*former);
  for (const ItemUnit& item : items) {
    if (!item.isValid()) continue;
    Ref<Unit::ItemUnitUI> unit = UIUtil::GetFromTemplate<Unit::ItemUnitUI>(goItems, cell, true);
    unit->Apply(item, false);
    // Forced, so that the new cell's icon is set up even if the pointer is unchanged.
    unit->SetToolTip(&ItemToolTip::Inst(), true);
  }
  UIUtil::SetLabel(label_Empty, emptyId);
  // Looks at the row's children, not at `items`, because invalid items got no cell.
  UIUtil::SetActive(label_Empty, goItems->childCount() == 0);
}
