/*
 * Runs the filter and sort menus with one pair of templates, a box and its items, for four kinds
 * of option. The box opens with the current option highlighted; a click on an item goes through
 * onClick to OnChoose, which closes the box and tells the owner. The box doesn't store the choice,
 * so the owner has to pass it to Apply at each opening.
 */
#include "team/equipment/list/EquipOptionBoxes.h"

#include "app/sound/AppSound.h"
#include "cards/equipment/EquipUtility.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipManageEquipmentFilterItem)
COMPONENT(EquipManageEquipmentSortItem)
COMPONENT(EquipManagePlayerFilterItem)
COMPONENT(EquipManagePlayerSortItem)
COMPONENT(EquipManageEquipmentFilterBoxUI)
COMPONENT(EquipManageEquipmentSortBoxUI)
COMPONENT(EquipManagePlayerFilterBoxUI)
COMPONENT(EquipManagePlayerSortBoxUI)

template <class Option>
void EquipOptionItem<Option>::Describe(Fields& f) {
  FrameFilterSortItem::Describe(f);
  FIELD(option);
}

template <class Option>
void EquipOptionItem<Option>::Apply(Option chosen) {
  // Set before the colour is looked up, since GetColorByLabel gets this state.
  currSelType = option == chosen ? SelectType::Select : SelectType::Default;
  Apply();
  UIUtil::SetLabel(label_Name, Equip::Utility::GetOptionName(option), GetColorByLabel(currSelType));
}

template <class Option>
void EquipOptionItem<Option>::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClick(option);
}

template <class Option>
void EquipOptionItem<Option>::SetColors() {
  color_DefaultBG = CustomColor::Color_10;
  color_PressBG = CustomColor::Color_20;
  color_DefaultLabel = color_PressLabel = color_SelectLabel = CustomColor::Color_07;
}

template <class Option>
void EquipOptionBoxUI<Option>::Describe(Fields& f) {
  METHOD(Close);
}

template <class Option>
void EquipOptionBoxUI<Option>::Init() {
  // The items come from the layout, each with its own option, so a menu can offer fewer options
  // than the enum has.
  items = object().GetAllInChildren<EquipOptionItem<Option>>();
  for (const auto& item : items) {
    item->Init();
    item->onClick = {this, &EquipOptionBoxUI::OnChoose};
  }
  Close();
}

template <class Option>
void EquipOptionBoxUI<Option>::Apply(Option chosen) {
  SetActive(true);
  for (const auto& item : items) item->Apply(chosen);
}

template <class Option>
void EquipOptionBoxUI<Option>::OnChoose(Option option) {
  // Closed before the owner is told, so an owner that opens the menu again in its handler isn't
  // overruled.
  Close();
  onChoose(option);
}

// The bodies of the templates are in this .cpp, so other files can link just against the boxes
// named here. A new type of option needs a line of its own.
template class EquipOptionBoxUI<TeamManage::Equip::EquipFilterType>;
template class EquipOptionBoxUI<TeamManage::Equip::EquipSortType>;
template class EquipOptionBoxUI<TeamManage::Equip::PlayerFilterType>;
template class EquipOptionBoxUI<TeamManage::Equip::PlayerSortType>;
