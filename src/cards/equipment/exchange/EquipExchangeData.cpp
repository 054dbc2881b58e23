#include "cards/equipment/exchange/EquipExchangeData.h"

EquipExchangeData::EquipExchangeData(EquipExchangeType kind, int index, int userPoint, int maxPoint, int evItemUID)
    : userPoint(userPoint), tblData{.slotKind = kind, .slotNo = index} {
  if (isEvent()) {
    tblData.rewardItemUID = evItemUID;
    tblData.rewardItemCount = 1;
    tblData.exchangeNeedPoint = maxPoint;
  } else if (const EquipExchangeTBLData* row = EquipExchangeListTBL::GetData(kind, index)) {
    tblData = *row;
  }
}

void EquipExchangeData::SetPoint(int point) {
  constexpr float kSteps = 5;
  slidePoint = std::exchange(userPoint, point);
  sliderVelocity = (userPoint - slidePoint) / kSteps;
  isExchange = true;
}

float EquipExchangeData::GetProgressRate() {
  float left = userPoint - slidePoint;
  if (left == 0) isExchange = false;
  slidePoint = std::abs(left) <= std::abs(sliderVelocity) ? userPoint : slidePoint + sliderVelocity;
  return needPoint() > 0 ? slidePoint / needPoint() : 0;
}
