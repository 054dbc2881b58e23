#include "economy/items/ItemManager.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "economy/items/exchange/ItemExchangeTBL.h"
#include "economy/shop/GoodsManager.h"
#include "tests/support/Tables.h"
#include "user/results/ItemResults.h"

TEST(Goods, AFreeClaimCountsOncePerCoolDown) {
  GoodsData goods;
  goods.eventType = GoodsEventType::Free_Item;
  goods.limitCount = 3;
  Net::GoodsBuyData answer;
  answer.expireTime = 600;
  EXPECT_TRUE(goods.GetFreeState());
  for (int claim = 0; claim < 2; ++claim) GoodsManager::Inst().Adjust_EventGoodsState(goods, &answer);
  EXPECT_EQ(goods.limitNowCount, 1);
  EXPECT_FALSE(goods.GetFreeState());
}

TEST(ItemExchange, AnOfferNeedsItsMaterialsAndRoomBelowItsLimit) {
  TableText offers(ItemExchangeTBL::Inst(), "1,102,2,101,5,0,0,0,0,0,0,0,2");
  ItemExchangeManager& exchange = ItemExchangeManager::Inst();
  ItemManager::Inst().Initialize();
  Net::ExchangeInfo info;
  exchange.Apply(info);
  EXPECT_FALSE(exchange.IsEnableExchangeItem());

  ItemManager::Inst().AddItem(77, 101, 5, false, 0, 0);
  exchange.RefreshAll();
  EXPECT_TRUE(exchange.IsEnableExchangeItem());
  EXPECT_EQ(exchange.datalist.Find(1)->InvenID[0], 77);

  info.Itemlist.push_back({1, 2});
  exchange.Apply(info);
  EXPECT_FALSE(exchange.IsEnableExchangeItem());
}
