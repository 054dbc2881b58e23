#include "cards/equipment/exchange/SetInfo.h"

#include "app/tables/constants/GameCommonTBL.h"

namespace EquipUpgrade {

int SetInfo::selExchangeMaxCount() { return GameCommonTBL::GetData(GameCommonData::EQUIP_EXCHANGE_MAX_COUNT); }

bool SetInfo::IsEqurls(const EquipBase& eqBase) const {
  return FindIf(selItemDatas, [&](const auto& chosen) { return chosen->IsEqual(eqBase); });
}

void SetInfo::SetSelectEquip(const Ptr<EquipBase>& eqBase) {
  if (std::erase_if(selItemDatas, [&](const auto& chosen) { return chosen->IsEqual(*eqBase); }) == 0)
    selItemDatas.push_back(eqBase);
}

}  // namespace EquipUpgrade
