#pragma once

#include "economy/shop/GoodsData.h"
#include "economy/shop/tables/ShopDirectDefineTBL.h"
#include "economy/shop/tables/ShopDirectListTBL.h"
#include "user/passes/ShopPurchases.h"

GAME_ENUM(MissionPackage_StepState, int, None, NotPurchase, /*an earlier step is under way*/ Lock, Progress,
          Ready_Reward, /*an earlier step's reward still waits*/ Ready_Over, Complete, Error)

/// A mission package rewards its buyer for playing, step by step. This has its steps, its offer in the shop and the
/// user's purchase.
struct MissionPackageData {
  int UID() const { return defineTBLData.packageUID; }
  bool isCompletedMission() const { return Count(lstTBLData) == purchaseData.btCurrentRecvCount; }

  ShopDirectDefineData defineTBLData{};
  std::vector<ShopDirectListData> lstTBLData;
  Ptr<GoodsData> goodsData = MakePtr<GoodsData>();
  PackagePurchaseData purchaseData;
};

/// The mission packages in the shop's order, but with bought ones before the others, and completed ones last.
class MissionPackageManager : public Singleton<MissionPackageManager> {
 public:
  void Initialize();
  void Destroy() { missionPackageList.clear(); }

  Ptr<MissionPackageData> GetMissionPackageDataByUID(int uid) const;
  /// The packages that are on offer or were bought.
  std::vector<Ptr<MissionPackageData>> GetMissionPackageList() const;
  /// Steps count from 1.
  MissionPackage_StepState IsEnableTakeMissionReward(int uid, int step) const;
  void AddGoodsData(const Ptr<GoodsData>& goods);
  void ClearPurchaseData();
  void AddPurchaseData(const PackagePurchaseData& purchase);
  void RefreshPurchaseData(int uid, uint8_t recvIndex);

  std::vector<Ptr<MissionPackageData>> missionPackageList;

 private:
  void SortList();
};
