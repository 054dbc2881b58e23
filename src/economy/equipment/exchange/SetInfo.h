#pragma once

#include "economy/equipment/EquipBase.h"
#include "economy/equipment/EquipOptions.h"

namespace EquipUpgrade {

/// The pieces chosen as material for the exchange, and how the others are listed.
class SetInfo {
 public:
  /// How many pieces one exchange takes at most.
  static int selExchangeMaxCount();

  int selItemCount() const { return Count(selItemDatas); }
  bool isSelItems() const { return !selItemDatas.empty(); }
  bool isSelExchangeMax() const { return selItemCount() == selExchangeMaxCount(); }
  bool IsEqurls(const EquipBase& eqBase) const;

  /// Chooses a piece; choosing it again takes the choice back.
  void SetSelectEquip(const Ptr<EquipBase>& eqBase);
  void ResetSelectEquip() { selItemDatas.clear(); }

  /// The chosen pieces, in the order in which the user chose them.
  std::vector<Ptr<EquipBase>> selItemDatas;
  TeamManage::Equip::EquipSortType equipSortType = TeamManage::Equip::EquipSortType::High;
  TeamManage::Equip::EquipFilterType equipFilterType = TeamManage::Equip::EquipFilterType::All;
};

}  // namespace EquipUpgrade
