/*
 * Connects the choice boxes of one tab to the owner of the page. Clicks pass through OnClickItem
 * and OnCheckOpenItemList, which first adjust the other boxes and then call the owner.
 */
#include "crafting/myplayer/creation/SettingPageUI.h"

#include "app/helpers/Lists.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/UIUtil.h"

void SettingPageUI::Describe(Fields& f) { FIELDS(costumeItems, uiScroll); }

void SettingPageUI::Init() {
  for (const Ref<MyPlayerCostumeBoxUI>& box : costumeItems) {
    box->onClickItem = {this, &SettingPageUI::OnClickItem};
    box->onClickOpenItemList = {this, &SettingPageUI::OnCheckOpenItemList};
  }
}

void SettingPageUI::Apply() {
  // The order matters: the beards depend on the face, and the builds on the height.
  for (const Ref<MyPlayerCostumeBoxUI>& box : costumeItems) box->ApplyRandom();
  uiScroll->ResetPosition();
}

void SettingPageUI::CloseItemList() {
  for (const Ref<MyPlayerCostumeBoxUI>& box : costumeItems) box->OnClose();
}

Ref<MyPlayerCostumeBoxUI> SettingPageUI::Box(MyCostumeType type) const {
  return FirstOrEmpty(costumeItems, [&](const auto& box) { return box->type == type; });
}

void SettingPageUI::OnClickItem(MyCostumeType type) {
  // Comes first, so that a choice that depends on this one, such as the delivery after a change of
  // hands, is already made when the owner shows the player.
  OnChosen(type);
  onClickItem(type);
}

void SettingPageUI::OnCheckOpenItemList(MyCostumeType type, bool isOpenList) {
  for (const Ref<MyPlayerCostumeBoxUI>& box : costumeItems) {
    if (box->type != type) box->OnClose();
  }
  // The type has to belong to a box of this page, because Box returns an empty reference for
  // others.
  if (isOpenList) UIUtil::SetCenter(Ref<Object>(Box(type)->object()));
  onCheckOpenItemList(type, isOpenList);
}
