/*
 * Runs an item cell: finds or makes it under an object, builds its icon from a template, and shows
 * a tool tip from press to release. The static `Apply` overloads call one another, from the one
 * with a template down to the one that fills the cell, so that template, viewer and tool tip are
 * set before the item. `InitItemIcon` connects the icon to the cell and runs again whenever the
 * template or the tool tip changes.
 */
#include "economy/items/widgets/ItemUnitUI.h"

#include "app/helpers/Debug.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/FindWidget.h"
#include "economy/items/widgets/ItemIconUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

namespace Unit {

COMPONENT(ItemUnitUI)

void ItemUnitUI::Viewer::Describe(Fields& f) { FIELDS(isOnlyValue, isActiveBG, tipShowTime); }

Ref<ItemUnitUI> ItemUnitUI::Active(const Ref<Object>& root, bool active) {
  if (!root) {
    Debug::LogError("[UI] Unit.ItemUnitUI active failed!");
    return {};
  }
  Ref<ItemUnitUI> cell = root->GetInChildren<ItemUnitUI>();
  if (!cell) {
    cell = root->Add<ItemUnitUI>();
    cell->FindUIs();
  }
  cell->SetActive(active);
  return cell;
}

Ref<ItemUnitUI> ItemUnitUI::Apply(const Ref<Object>& goParent, const ItemUnit& item, Callback<> onClick) {
  Ref<ItemUnitUI> cell = Active(goParent, true);
  if (!cell) return {};
  cell->Apply(item, false);
  cell->onClick = std::move(onClick);
  return cell;
}

Ref<ItemUnitUI> ItemUnitUI::Apply(const Ref<Object>& goParent, const ItemUnit& item, Viewer viewer, ToolTip* tooltip,
                                  Callback<> onClick) {
  Ref<ItemUnitUI> cell = Active(goParent, true);
  if (!cell) return {};
  // Has to precede the item, because the member `Apply` reads `isOnlyValue` and `isActiveBG` from
  // the viewer.
  cell->SetViewer(viewer);
  cell->SetToolTip(tooltip);
  return Apply(goParent, item, std::move(onClick));
}

Ref<ItemUnitUI> ItemUnitUI::Apply(const Ref<Object>& goParent, const ItemUnit& item, Viewer viewer, const UIResc& icon,
                                  ToolTip* tooltip, Callback<> onClick) {
  Ref<ItemUnitUI> cell = Active(goParent, true);
  if (!cell) return {};
  // An icon can't be made without a valid template, so this comes first. With `false`, an icon
  // that the cell already has is kept.
  cell->SetItemIconPrefab(icon, false);
  return Apply(goParent, item, viewer, tooltip, std::move(onClick));
}

void ItemUnitUI::Describe(Fields& f) {
  FIELDS(root_ItemIcon, unit_ItemIcon, label_ItemName, sprite_Backgroud, item_Viewer, trophyUID);
  f("item_IconPrefab", item_IconPrefab.uiName);
}

void ItemUnitUI::Apply(const ItemUnit& item, bool enableOption, int subValue) {
  // Kept for the tool tip, which is shown later, when the icon is pressed.
  item_Unit = item;
  if (unit_ItemIcon) unit_ItemIcon->Apply(item.itemID, enableOption);
  UIUtil::SetLabel(label_ItemName,
                   Manage::Utility::GetItemName(item, {.isNameMark = !item_Viewer.isOnlyValue, .subValue = subValue}));
  UIUtil::SetActive(sprite_Backgroud, item_Viewer.isActiveBG);
}

void ItemUnitUI::FindUIs() {
  // Each field is searched for only while it is null, so references from a layout win. Without a
  // "Root_ItemIcon", the cell's own object becomes the parent of the icon.
  if (!root_ItemIcon) root_ItemIcon = object().Find("Root_ItemIcon");
  if (!root_ItemIcon) root_ItemIcon = object();
  if (!label_ItemName) label_ItemName = FindWidget<Label>(object(), "Label_ItemName");
  if (!sprite_Backgroud) sprite_Backgroud = FindWidget<Sprite>(object(), "Sprite_BG");
  InitItemIcon();
}

void ItemUnitUI::SetToolTip(ToolTip* tooltip, bool isForce) {
  // The icon's touch area depends on the tool tip, so a changed pointer needs a new setup. An
  // unchanged one is skipped unless `isForce`.
  if (std::exchange(item_ToolTip, tooltip) != tooltip || isForce) InitItemIcon();
}

void ItemUnitUI::SetItemIconPrefab(const UIResc& resc, bool isReload) {
  item_IconPrefab = resc;
  if (isReload && unit_ItemIcon) Destroy(unit_ItemIcon->object());
  InitItemIcon();
}

void ItemUnitUI::SetStringColor(Color color) { UIUtil::SetColor(label_ItemName, color); }

void ItemUnitUI::ActiveName(bool bActive) { UIUtil::SetActive(label_ItemName, bActive); }

void ItemUnitUI::OnShowToolTip(const Ref<Object>& goTipRoot) {
  if (!item_ToolTip) return;
  Ref<Object> anchor = goTipRoot ? goTipRoot : Ref<Object>(object());
  // A time of -1 becomes the largest float, about 3.4e38 seconds, while 0 is passed on as it is.
  float time = item_Viewer.tipShowTime < 0 ? std::numeric_limits<float>::max() : item_Viewer.tipShowTime;
  if (trophyUID == 0) return item_ToolTip->Show(item_Unit, anchor, time);
  // A trophy's name takes the place of the item. If the table has no such trophy, nothing is
  // shown.
  if (const TrophyTBLData* trophy = TrophyTBL::GetData(trophyUID)) item_ToolTip->Show(trophy->name, anchor, time);
}

void ItemUnitUI::OnHideToolTip() {
  if (item_ToolTip) item_ToolTip->Hide();
}

void ItemUnitUI::InitItemIcon() {
  // Makes an icon only if there is none yet. The lines below run on every call, so an icon that
  // came with the layout is connected as well.
  if (!unit_ItemIcon && root_ItemIcon && item_IconPrefab.isValid()) {
    unit_ItemIcon = MakeUI<ItemIconUI>(root_ItemIcon, item_IconPrefab);
  }
  if (!unit_ItemIcon) return;
  unit_ItemIcon->onActive = {this, &ItemUnitUI::OnShowToolTip};
  unit_ItemIcon->onBreak = {this, &ItemUnitUI::OnHideToolTip};
  unit_ItemIcon->onClick = {this, &ItemUnitUI::OnClickItem};
  unit_ItemIcon->SetCollider(item_ToolTip != nullptr);
}

}  // namespace Unit
