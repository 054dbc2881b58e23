#pragma once

#include "economy/shop/GoodsData.h"
#include "economy/shop/today/TodayPlayerInfo.h"

namespace Brackwood {
struct Result;
}
namespace Brackwood::IAP {
class IIAP;
struct Product;
}  // namespace Brackwood::IAP
namespace Net {
struct GoodsBuyData;
}

/// The products that the server offers, and how many of each the user has bought.
class GoodsManager : public Singleton<GoodsManager> {
 public:
  struct ChainGoodsData {
    int purchaseCount = 0;
    ExpireTimer expireTimer;
  };

  void Initialize() { Destroy(); }
  void Destroy();

  /// Replaces the product with the same id. Call `SortGoods` afterwards.
  void AddGoods(Ptr<GoodsData> data);
  void RemoveGoods(int goodsID);
  void RemoveGoods(GoodsCategory category);
  void SortGoods();
  Ptr<GoodsData> GetGoodsData(int goodsID) const;
  std::vector<Ptr<GoodsData>> GetGoodsList(GoodsCategory category) const;
  bool IsExistGoodsList(GoodsCategory category) const { return !GetGoodsList(category).empty(); }
  bool IsIncludeADItem(GoodsCategory category) const;

  // Counts a purchase against the product's limit, and starts the wait until a free product can be claimed again.
  void Adjust_EventGoodsState(GoodsData& goods, const Net::GoodsBuyData* buyData);
  void Adjust_EventGoodsState(int goodsID, const Net::GoodsBuyData* buyData);
  /// Ends the offer of a card agent (`MegaCardDraft`), and starts the wait until the agent comes back.
  static void DismissAgent(GoodsData& goods);

  void InitIAP(Ptr<Brackwood::IAP::IIAP> iap);
  bool IsInitializedIAP() const;
  /// Sets up the device's store if that failed at login. Then has the server deliver purchases that were paid but never
  /// arrived.
  void SetUpStore();
  /// Fetches the store's prices while the waiting sign shows, and then calls `onOpen` for the screen that shows them.
  void ShopOpen(Callback<> onOpen, Callback<> onFail = {});
  /// The product with that id of the device's store; null until the prices have been fetched.
  const Brackwood::IAP::Product* ProductInfo(std::string_view pid) const;
  /// Buys at the device's store; false if there is none.
  bool Purchase(const std::string& pid);

  Ptr<GoodsData> todayplayerGoods() const { return AtOrEmpty(GetGoodsList(GoodsCategory::TodayPlayer), 0); }
  // These find one of the players on offer today; null if there is no such offer.
  const TodayPlayerInfo* GetTodayPlayerInfoByPlayerID(int playerID) const;
  const TodayPlayerInfo* GetTodayPlayerInfoBySlotIdx(int slotIndex) const;
  /// Adds a player to today's offer, or replaces the one in the same slot.
  void AddTodayPlayerInfo(TodayPlayerInfo info);

  void InitChainGoods(int purchaseCount, int remainSecond);
  void NextChainGoods() { ++chainGoods.purchaseCount; }
  /// The packages of a chain can only be bought one after another. This is the `order` of the next one.
  int chainGoodsPurchaseOrger() const { return chainGoods.purchaseCount + 1; }

  void ResetGoodsEventInfo() { goodsEventList.Clear(); }
  void AddGoodsEventInfo(const GoodsEventInfo& newInfo) { goodsEventList.Set(newInfo.category, newInfo); }
  /// The marks on the shop's tab for that category; null if it has none.
  const GoodsEventInfo* GetGoodsEventInfo(GoodsCategory category) const { return goodsEventList.Find(ToInt(category)); }

  std::vector<Ptr<GoodsData>> goodsList;
  std::vector<TodayPlayerInfo> todayPlayerList;
  bool isFixedPlayerEvt = false;
  uint8_t todayPlayerEvtPer = 0;
  int16_t maxADCount = 0, nowADCount = 0;
  ExpireTimer mileageRemainTime;
  ChainGoodsData chainGoods;
  Map<int, GoodsEventInfo> goodsEventList;
  Ptr<Brackwood::IAP::IIAP> appIAP;

 private:
  struct Opening {
    Callback<> onOpen, onFail;
  };

  void OnShopOpen(const Brackwood::Result& result);

  /// Screens that wait for the store's prices; several can ask in one frame.
  std::vector<Opening> openings_;
};
