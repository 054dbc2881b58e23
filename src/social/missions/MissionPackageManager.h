#pragma once

#include "economy/shop/GoodsData.h"
#include "economy/shop/ShopPurchases.h"
#include "economy/shop/tables/ShopDirectDefineTBL.h"
#include "economy/shop/tables/ShopDirectListTBL.h"

/// One mission package: its steps, its offer in the shop and the user's purchase.
struct MissionPackageData {
  int UID() const { return defineTBLData.packageUID; }
  bool isCompletedMission() const { return Count(lstTBLData) == purchaseData.btCurrentRecvCount; }

  ShopDirectDefineData defineTBLData{};
  std::vector<ShopDirectListData> lstTBLData;
  Ptr<GoodsData> goodsData = MakePtr<GoodsData>();
  PackagePurchaseData purchaseData;
};

/// The mission packages: open ones before completed ones, bought ones first, then in the shop's order.
// Partial: only what the login, the main menu and the card screens need.
class MissionPackageManager : public Singleton<MissionPackageManager> {
 public:
  void Initialize();
  void Destroy() { missionPackageList.clear(); }

  Ptr<MissionPackageData> GetMissionPackageDataByUID(int uid) const;
  void AddGoodsData(const Ptr<GoodsData>& goods);
  void ClearPurchaseData();
  void AddPurchaseData(const PackagePurchaseData& purchase);
  void RefreshPurchaseData(int uid, uint8_t recvIndex);

  std::vector<Ptr<MissionPackageData>> missionPackageList;

 private:
  void SortList();
};
