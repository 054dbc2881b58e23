#pragma once

#include "cards/equipment/EquipBase.h"
#include "cards/equipment/EquipOptions.h"

namespace EquipUpgrade {

/// The pieces of equipment that the user has chosen to exchange for points, and the filter and sort of the list from
/// which they choose.
class SetInfo {
 public:
  /// How many pieces one exchange takes at most.
  static int selExchangeMaxCount();

  int selItemCount() const { return Count(selItemDatas); }
  bool isSelItems() const { return !selItemDatas.empty(); }
  bool isSelExchangeMax() const { return selItemCount() == selExchangeMaxCount(); }
  bool IsEqurls(const EquipBase& eqBase) const;

  /// Chooses a piece, or takes it out of the choice if it was chosen already.
  void SetSelectEquip(const Ptr<EquipBase>& eqBase);
  void ResetSelectEquip() { selItemDatas.clear(); }

  /// The chosen pieces, in the order in which the user chose them.
  std::vector<Ptr<EquipBase>> selItemDatas;
  TeamManage::Equip::EquipSortType equipSortType = TeamManage::Equip::EquipSortType::High;
  TeamManage::Equip::EquipFilterType equipFilterType = TeamManage::Equip::EquipFilterType::All;
};

}  // namespace EquipUpgrade
