/*
 * Stores what the server said about adverts: one map for placements with a waiting time, one for
 * those with a limited count, and the bingo board. Map entries are constant and are replaced as a
 * whole, so a pointer fetched earlier keeps its old values. The activity checks treat a missing
 * entry as inactive.
 */
#include "economy/ads/AdManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(AdManager)

using BingoItemState = ADBingoData::BingoItemState;

namespace {

// Distance between the numbers of the two enums, measured at `Main`. Converting by a shift works
// only while both list their placements in the same order. If `Main` were 2 in one and 1 in the
// other, the offset would be 1 and 3 would become 2.
constexpr int kTypeOffset = ToInt(AdvertisingData::Type::Main) - ToInt(ADTIMELIMIT::Main);

bool IsPlacement(ADTIMELIMIT type) { return type > ADTIMELIMIT::None && type < ADTIMELIMIT::Max; }

}  // namespace

void AdManager::Initialize() {
  dic_TimeLimit.Clear();
  dic_CountLimit.Clear();
  bingoData = {};
}

void AdManager::AddTimeLimitDic(ADTIMELIMIT type, ADTimeLimitData data) {
  dic_TimeLimit.Set(type, MakePtr<const ADTimeLimitData>(data));
}

void AdManager::SetTimeLimit(ADTIMELIMIT type, bool isEnable, int remainSecond) {
  // The reward is looked up under the converted type, so a placement out of range asks for `None`.
  AddTimeLimitDic(type, {isEnable, remainSecond, AdvertisingTBL::GetDataValue(ConvertADTimeTypeToDataType(type)), 1});
}

Ptr<const ADTimeLimitData> AdManager::GetTimeLimitData(ADTIMELIMIT type) const { return dic_TimeLimit.Get(type); }

bool AdManager::IsActiveTimeAD(ADTIMELIMIT type) const {
  auto data = GetTimeLimitData(type);
  return data && data->canShow();
}

AdvertisingData::Type AdManager::ConvertADTimeTypeToDataType(ADTIMELIMIT type) {
  return IsPlacement(type) ? AdvertisingData::Type(ToInt(type) + kTypeOffset) : AdvertisingData::Type::None;
}

ADTIMELIMIT AdManager::ConvertDataTypeToADTimeType(AdvertisingData::Type type) {
  // The range is checked after the shift, because the shifted number may name no placement at all.
  auto placement = ADTIMELIMIT(ToInt(type) - kTypeOffset);
  return IsPlacement(placement) ? placement : ADTIMELIMIT::None;
}

void AdManager::AddCountLimitDic(ADCOUNTLIMIT type, ADCountLimitData data) {
  dic_CountLimit.Set(type, MakePtr<const ADCountLimitData>(data));
}

Ptr<const ADCountLimitData> AdManager::GetCountLimitData(ADCOUNTLIMIT type) const { return dic_CountLimit.Get(type); }

bool AdManager::IsActiveCountLimitAD(ADCOUNTLIMIT type) const {
  auto data = GetCountLimitData(type);
  return data && !data->isDelay();
}

void AdManager::SetBingoData(bool isEnable, int curCount, int maxCount, int remainSecond, int slotRemainSecond) {
  // Leaves the slots in `lstBingo` as they are; these arrive one by one through
  // `SetBingoSlotData`.
  bingoData.isEnable = isEnable;
  bingoData.curCount = curCount;
  bingoData.maxCount = maxCount;
  bingoData.remainTimer.Active(remainSecond);
  bingoData.slotRemainTimer.Active(slotRemainSecond);
}

void AdManager::SetBingoSlotData(int index, BingoItemState state) {
  if (HasIndex(bingoData.lstBingo, index)) At(bingoData.lstBingo, index) = state;
}

BingoItemState AdManager::GetBingoSlotData(int index) const {
  return HasIndex(bingoData.lstBingo, index) ? At(bingoData.lstBingo, index) : BingoItemState::None;
}
