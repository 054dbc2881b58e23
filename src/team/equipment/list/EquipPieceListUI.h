#pragma once

#include "cards/equipment/EquipManager.h"
#include "team/equipment/list/EquipOptionBoxes.h"

class Label;
class ScrollView;
class WrapContent;

/// The user's spare pieces of equipment in a grid, below the buttons that filter and sort it.
class EquipPieceListUI : public UIBase {
 public:
  using EquipFilterType = TeamManage::Equip::EquipFilterType;
  using EquipSortType = TeamManage::Equip::EquipSortType;

  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the pieces that pass the filter, from the top.
  void Apply(EquipManager::Pieces pieces, EquipFilterType filter, EquipSortType sort);
  /// Redraws the marks of the chosen pieces.
  void SetSelected();
  void OnCloseBox();
  const EquipManager::Pieces& shown() const { return customDatas; }

  /// True for the pieces that the list marks as chosen.
  std::function<bool(const Ptr<EquipBase>&)> isSelected;
  Callback<Ptr<EquipBase>> onSelectEquip;
  // Called when the user picks another filter or sort; the listener then calls `Apply`.
  Callback<EquipFilterType> onFilterType;
  Callback<EquipSortType> onSortType;
  /// The box that the filter button opens.
  Ref<EquipManageEquipmentFilterBoxUI> uiEquipFilterBox;

 private:
  void FillCell(Object& cell, int place, int index);
  void OnClickFilterBoxOpen();
  void OnClickSortBoxOpen();
  void OnClickMoveShop();

  Ref<Label> label_CurFilterName, label_CurSortName;
  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  Ref<Object> uiNullGroup;
  Ref<EquipManageEquipmentSortBoxUI> uiEquipSortBox;
  EquipManager::Pieces customDatas;
  EquipFilterType filter_ = EquipFilterType::All;
  EquipSortType sort_ = EquipSortType::High;
};
