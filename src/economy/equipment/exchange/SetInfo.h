#pragma once

#include "economy/equipment/EquipBase.h"
#include "economy/equipment/EquipOptions.h"

namespace EquipUpgrade {

/// The pieces chosen as material for the exchange, and how the others are listed.
class SetInfo {
 public:
  /// The most pieces that one exchange takes.
  static int selExchangeMaxCount();

  int selItemCount() const { return Count(selItemDatas); }
  bool isSelItems() const { return !selItemDatas.empty(); }
  bool isSelExchangeMax() const { return selItemCount() == selExchangeMaxCount(); }
  bool IsEqurls(const EquipBase& eqBase) const;

  /// Chooses the piece, or gives it up when it is chosen.
  void SetSelectEquip(const Ptr<EquipBase>& eqBase);
  void ResetSelectEquip() { selItemDatas.clear(); }

  /// In the order of choosing.
  std::vector<Ptr<EquipBase>> selItemDatas;
  TeamManage::Equip::EquipSortType equipSortType = TeamManage::Equip::EquipSortType::High;
  TeamManage::Equip::EquipFilterType equipFilterType = TeamManage::Equip::EquipFilterType::All;
};

}  // namespace EquipUpgrade
