/*
 * Numbers the entries that already lie in the grid and connects their clicks. A click passes from
 * the entry to the box and on to the box's own `onSelectCombo`, with the entry's number. Nothing
 * here closes the list after a choice or moves the mark; the owner does that, for example by
 * calling `Apply` again.
 */
#include "ui/controls/ComboSelectBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/Panel.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ComboSelectListItem)
COMPONENT(ComboSelectBoxUI)

void ComboSelectListItem::Describe(Fields& f) {
  FIELDS(sprite_BG, label_Name, NameStringID);
  METHOD(OnClick_ComboItem);
}

void ComboSelectListItem::Apply(uint8_t index, uint8_t selectedIndex) {
  currItemIndex = index;
  // Numbers start at 1, so a `selectedIndex` of 0 marks no entry.
  SetNameColor(index == selectedIndex);
}

void ComboSelectListItem::SetNameColor(bool isSelected) {
  UIUtil::SetLabel(label_Name, StringId{NameStringID}, CustomColor::Color_112);
  // Only the background shows the selection; the name has the same colour either way.
  UIUtil::SetColor(sprite_BG, isSelected ? CustomColor::Color_111 : CustomColor::Color_110);
}

void ComboSelectListItem::OnClick_ComboItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onSelectCombo(currItemIndex);
}

void ComboSelectBoxUI::Describe(Fields& f) {
  FIELDS(uiGrid, prefab_ListItem, pool_ListItem);
  METHOD(OnClose);
}

void ComboSelectBoxUI::SetPanelDepth(int depth) {
  if (auto panel = object().Get<Panel>()) panel->SetDepth(depth);
}

void ComboSelectBoxUI::Apply(uint8_t selectedIndex) {
  for (int place = 0; place < uiGrid->object().childCount(); ++place) ApplyItem(uint8_t(place), selectedIndex);
  RefreshUI();
}

void ComboSelectBoxUI::ApplyItem(uint8_t index, uint8_t selectedIndex) {
  if (index >= uiGrid->object().childCount()) return;
  if (auto item = uiGrid->object().Child(index)->Get<ComboSelectListItem>()) {
    // The place counts from 0 and the entry from 1: the third child, at place 2, becomes entry 3.
    item->Apply(index + 1, selectedIndex);
    item->onSelectCombo = {this, &ComboSelectBoxUI::OnClick_SelectComboItem};
  }
}

void ComboSelectBoxUI::RefreshUI() {
  uiGrid->Reposition();
  SetActive(false);
}
