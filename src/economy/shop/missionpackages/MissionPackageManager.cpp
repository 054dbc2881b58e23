#include "economy/shop/missionpackages/MissionPackageManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(MissionPackageManager)

void MissionPackageManager::Initialize() {
  Destroy();
  for (const ShopDirectDefineData& row : ShopDirectDefineTBL::Rows()) {
    MissionPackageData& package = *missionPackageList.emplace_back(MakePtr<MissionPackageData>());
    package.defineTBLData = row;
    package.lstTBLData = ShopDirectListTBL::GetMissionListByUID(row.packageUID);
  }
}

Ptr<MissionPackageData> MissionPackageManager::GetMissionPackageDataByUID(int uid) const {
  auto* found = FindIf(missionPackageList, [&](const auto& package) { return uid > 0 && package->UID() == uid; });
  return found ? *found : nullptr;
}

std::vector<Ptr<MissionPackageData>> MissionPackageManager::GetMissionPackageList() const {
  std::vector<Ptr<MissionPackageData>> list = missionPackageList;
  std::erase_if(
      list, [](const auto& package) { return package->goodsData->itemUID == 0 && !package->purchaseData.isPurchased; });
  return list;
}

MissionPackage_StepState MissionPackageManager::IsEnableTakeMissionReward(int uid, int step) const {
  using enum MissionPackage_StepState;
  Ptr<MissionPackageData> package = GetMissionPackageDataByUID(uid);
  if (!package) return None;
  if (!package->purchaseData.isPurchased) return NotPurchase;
  if (!HasIndex(package->lstTBLData, step - 1)) return Error;
  const ShopDirectListData& row = package->lstTBLData[step - 1];
  int missing = row.missionAddClearCondition - package->purchaseData.nCurrentAchievementCount;
  int received = package->purchaseData.btCurrentRecvCount;
  if (missing > 0) return missing <= row.missionClearCondition ? Progress : Lock;
  return received >= step ? Complete : received == step - 1 ? Ready_Reward : Ready_Over;
}

void MissionPackageManager::AddGoodsData(const Ptr<GoodsData>& goods) {
  if (auto package = GetMissionPackageDataByUID(goods->itemUID)) package->goodsData = goods;
  SortList();
}

void MissionPackageManager::ClearPurchaseData() {
  for (const auto& package : missionPackageList) package->purchaseData = {};
  SortList();
}

void MissionPackageManager::AddPurchaseData(const PackagePurchaseData& purchase) {
  if (auto package = GetMissionPackageDataByUID(purchase.nMissionProductUID)) package->purchaseData = purchase;
  SortList();
}

void MissionPackageManager::RefreshPurchaseData(int uid, uint8_t recvIndex) {
  if (auto package = GetMissionPackageDataByUID(uid)) package->purchaseData.btCurrentRecvCount = recvIndex;
  SortList();
}

void MissionPackageManager::SortList() {
  std::ranges::stable_sort(missionPackageList, {}, [](const auto& package) {
    return std::tuple(package->isCompletedMission(), !package->purchaseData.isPurchased, package->goodsData->order);
  });
}
