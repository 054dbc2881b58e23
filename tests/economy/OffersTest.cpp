#include "app/frame/GameSetting.h"
#include "economy/items/ItemResults.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "economy/items/exchange/ItemExchangeTBL.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tables/ShopDirectListTBL.h"
#include "tests/support/Tables.h"
#include "user/items/ItemManager.h"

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

TEST(Goods, TheTimeLeftIsShownInItsLargestUnits) {
  LoadTables();
  GameSetting::Language = GameSetting::LANGUAGE::ENG;
  for (auto [seconds, text] :
       {std::pair{59, "Under a minute"}, {2 * 3600 + 40, "02:00:40"}, {25 * 3600, "1d 1h"}, {60, "00:01:00"}})
    EXPECT_EQ(GetSaleTimeText(TimeSpan::FromSeconds(seconds)), text);
}

TEST(MissionPackages, AStepIncludesTheGoalsOfEarlierSteps) {
  TableText steps(ShopDirectListTBL::Inst(), "7,1,1,0,0,3,2,1\n7,2,1,0,0,2,2,1\n8,1,1,0,0,5,2,1\n7,3,1,0,0,1,2,1");
  std::vector<int> conditions;
  for (const ShopDirectListData& step : ShopDirectListTBL::Rows()) conditions.push_back(step.missionAddClearCondition);
  EXPECT_THAT(conditions, testing::ElementsAre(3, 5, 5, 1));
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
