#pragma once

#include "cards/equipment/EquipOptions.h"
#include "ui/controls/FrameFilterSortItem.h"

/// One option of a list's filter or sort; the layout says which.
template <class Option>
class EquipOptionItem : public FrameFilterSortItem {
 public:
  void Describe(Fields& f) override;
  using FrameFilterSortItem::Apply;
  void Apply(Option chosen);
  void OnClickItem() override;
  void SetColors() override;

  Option option{};
  Callback<Option> onClick;
};

/// A menu with the options of a list's filter or sort. A tap outside closes it.
template <class Option>
class EquipOptionBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Opens the menu with that option highlighted.
  void Apply(Option chosen);
  void Close() { SetActive(false); }

  Callback<Option> onChoose;

 private:
  void OnChoose(Option option);

  std::vector<Ref<EquipOptionItem<Option>>> items;
};

using EquipManageEquipmentFilterItem = EquipOptionItem<TeamManage::Equip::EquipFilterType>;
using EquipManageEquipmentSortItem = EquipOptionItem<TeamManage::Equip::EquipSortType>;
using EquipManagePlayerFilterItem = EquipOptionItem<TeamManage::Equip::PlayerFilterType>;
using EquipManagePlayerSortItem = EquipOptionItem<TeamManage::Equip::PlayerSortType>;
using EquipManageEquipmentFilterBoxUI = EquipOptionBoxUI<TeamManage::Equip::EquipFilterType>;
using EquipManageEquipmentSortBoxUI = EquipOptionBoxUI<TeamManage::Equip::EquipSortType>;
using EquipManagePlayerFilterBoxUI = EquipOptionBoxUI<TeamManage::Equip::PlayerFilterType>;
using EquipManagePlayerSortBoxUI = EquipOptionBoxUI<TeamManage::Equip::PlayerSortType>;
