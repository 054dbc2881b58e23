#pragma once

#include "economy/shop/GoodsData.h"
#include "economy/shop/TodayPlayerInfo.h"

namespace Brackwood::IAP {
class IIAP;
}
namespace Net {
struct GoodsBuyData;
}

/// The products that the server has offered, and how far the user has used their limits.
// Partial: only what the login, the main menu and the card screens need.
class GoodsManager : public Singleton<GoodsManager> {
 public:
  struct ChainGoodsData {
    int purchaseCount = 0;
    ExpireTimer expireTimer;
  };

  void Initialize() { Destroy(); }
  void Destroy();

  /// Replaces the product of the same id; sort afterwards.
  void AddGoods(Ptr<GoodsData> data);
  void RemoveGoods(int goodsID);
  void RemoveGoods(GoodsCategory category);
  void SortGoods();
  Ptr<GoodsData> GetGoodsData(int goodsID) const;
  std::vector<Ptr<GoodsData>> GetGoodsList(GoodsCategory category) const;
  bool IsExistGoodsList(GoodsCategory category) const { return !GetGoodsList(category).empty(); }
  bool IsIncludeADItem(GoodsCategory category) const;

  // Counts a purchase against the product's limit and starts its cool-down.
  void Adjust_EventGoodsState(GoodsData& goods, const Net::GoodsBuyData* buyData);
  void Adjust_EventGoodsState(int goodsID, const Net::GoodsBuyData* buyData);

  void InitIAP(Ptr<Brackwood::IAP::IIAP> iap) { appIAP = std::move(iap); }
  /// Buys at the store; false before there is one.
  bool Purchase(const std::string& pid);

  Ptr<GoodsData> todayplayerGoods() const { return AtOrEmpty(GetGoodsList(GoodsCategory::TodayPlayer), 0); }
  /// Replaces the offer in the same slot.
  void AddTodayPlayerInfo(TodayPlayerInfo info);

  void InitChainGoods(int purchaseCount, int remainSecond);
  void NextChainGoods() { ++chainGoods.purchaseCount; }

  void ResetGoodsEventInfo() { goodsEventList.Clear(); }
  void AddGoodsEventInfo(const GoodsEventInfo& newInfo) { goodsEventList.Set(newInfo.category, newInfo); }

  std::vector<Ptr<GoodsData>> goodsList;
  std::vector<TodayPlayerInfo> todayPlayerList;
  bool isFixedPlayerEvt = false;
  uint8_t todayPlayerEvtPer = 0;
  int16_t maxADCount = 0, nowADCount = 0;
  ExpireTimer mileageRemainTime;
  ChainGoodsData chainGoods;
  Map<int, GoodsEventInfo> goodsEventList;
  Ptr<Brackwood::IAP::IIAP> appIAP;
};
