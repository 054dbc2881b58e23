/*
 * Shows an icon and a name in a slot that can be added to an object at run time. `ApplyItem` gets
 * its slot from `Of`, which reuses one on or below the root, or else adds one and finds its
 * widgets by name. The `Apply` overloads all end in the one that takes an icon name and a text.
 */
#include "economy/items/widgets/ItemSlotUI.h"

#include "app/helpers/Debug.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/FindWidget.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(ItemSlotUI)

Ref<ItemSlotUI> ItemSlotUI::Of(const Ref<Object>& root) {
  if (!root) {
    Debug::LogError("[ItemSlotUI] apply is failed");
    return {};
  }
  Ref<ItemSlotUI> slot = root->GetInChildren<ItemSlotUI>();
  if (slot) return slot;
  slot = root->Add<ItemSlotUI>();
  // Only a slot added here searches for its widgets; one that already existed keeps those it has.
  slot->FindUIs();
  return slot;
}

void ItemSlotUI::Describe(Fields& f) { FIELDS(label_Name, texture_Icon, spriteBG); }

void ItemSlotUI::FindUIs() {
  label_Name = FindWidget<Label>(object(), "Label_ItemName");
  texture_Icon = FindWidget<Picture>(object(), "Texture_ItemIcon");
  spriteBG = FindWidget<Sprite>(object(), "Sprite_BG");
}

void ItemSlotUI::Apply(int uID, int64_t count, bool bNameMark, bool bShowBG) {
  using namespace Manage::Utility;
  Apply(GetItemIconName(uID), GetItemName(uID, count, {.isNameMark = bNameMark}), bShowBG);
}

void ItemSlotUI::Apply(const ItemUnitEx& item, bool bNameMark, bool bShowBG) {
  Apply(item.itemID, item.itemCount, bNameMark, bShowBG);
}

void ItemSlotUI::Apply(std::string_view szIcon, const Text& szName, bool bShowBG) {
  UIUtil::SetLabel(label_Name, szName);
  // An empty name clears the picture instead of looking up an icon.
  UIUtil::SetTexture(texture_Icon, szIcon.empty() ? nullptr : Manage::Utility::GetItemIcon(szIcon));
  UIUtil::SetActive(spriteBG, bShowBG);
}

}  // namespace Unit
