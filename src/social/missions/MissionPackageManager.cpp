#include "social/missions/MissionPackageManager.h"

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
