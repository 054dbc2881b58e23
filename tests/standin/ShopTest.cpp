#include "economy/market/MarketTables.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "economy/shop/tables/RuleItemTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "standin/market/Market.h"
#include "standin/packs/Draws.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"
#include "tests/support/Tables.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

TEST(Shop, APackHoldsNineTenthsOfItsPriceAtMost) {
  constexpr int kGoldForMileage = 100, kDraws = 3000;
  LoadTables();
  Peers peers;
  int packs = 0;
  for (const Goods& goods : Catalogue()) {
    const ItemTBLData* item = ItemTBL::Find(goods.itemID);
    bool isPack = item && item->effectCategory() == ITEM_EFFECT_CATEGORY::PlayerPack;
    if (!isPack || (goods.pays != GoodsBuyMethod::Gold && goods.pays != GoodsBuyMethod::Mileage)) continue;
    double worth = 0;
    for (const Card& card : DrawPlayers(peers, item->itemEffectValue, kDraws)) worth += double(card.price) / kDraws;
    int price = goods.price * (goods.pays == GoodsBuyMethod::Mileage ? kGoldForMileage : 1);
    EXPECT_LE(worth, 0.9 * price) << goods.id;
    ++packs;
  }
  EXPECT_GT(packs, 5);
}

TEST(Shop, EveryProductExistsAndHasItsOwnNumber) {
  LoadTables();
  std::set<int> ids;
  for (const Goods& goods : Catalogue()) {
    SCOPED_TRACE(goods.id);
    EXPECT_TRUE(ids.insert(goods.id).second);
    const ItemTBLData* item = ItemTBL::Find(goods.itemID);
    EXPECT_TRUE(goods.category == GoodsCategory::MissionPackage || item);
    auto is = [&](ITEM_EFFECT_CATEGORY category) { return item && item->effectCategory() == category; };
    EXPECT_TRUE(!is(ITEM_EFFECT_CATEGORY::Package) || RulePackageTBL::GetData(item->itemEffectValue));
    EXPECT_TRUE(!is(ITEM_EFFECT_CATEGORY::SkillPack) || RuleItemTBL::GetData(item->itemEffectValue));
    bool isOfStore = goods.pays == GoodsBuyMethod::Directly;
    for (int market : {1, 2}) EXPECT_EQ(ChargeTBL::GetData(goods.charge.id, market) != nullptr, isOfStore);
  }
}

TEST(Shop, ABigSaleHasTheLowestPrice) {
  LoadTables();
  auto priceOf = [](const Goods& goods) {
    bool isOfStore = goods.pays == GoodsBuyMethod::Directly;
    return isOfStore ? std::stod(ChargeTBL::GetData(goods.charge.id, 1)->realPrice) : double(goods.price);
  };
  for (const Goods& sale : Catalogue()) {
    if (sale.category != GoodsCategory::BigSale) continue;
    for (const Goods& goods : Catalogue()) {
      bool isSame = goods.itemID == sale.itemID && goods.pays == sale.pays && goods.counts[0] == sale.counts[0];
      EXPECT_TRUE(!isSame || priceOf(goods) >= priceOf(sale)) << goods.id;
    }
  }
}

TEST(Shop, TicketsForGamesAreOnThePageToWhichTheModesLead) {
  using enum ITEM_EFFECT_CATEGORY;
  LoadTables();
  for (const Goods& goods : Catalogue()) {
    const ItemTBLData* item = ItemTBL::Find(goods.itemID);
    bool isTaken = item && Contains(std::array{QuickTicket, VersusTicket, HomerunTicket}, item->effectCategory());
    bool isElsewhere = goods.category == GoodsCategory::Item && goods.subCategory != ItemPage::Supplies;
    EXPECT_FALSE(isTaken && isElsewhere) << goods.id;
  }
}

TEST(Shop, TheMarketsTicketsAndCouponsAreOnSale) {
  LoadTables();
  std::set<int> items{ItemTBL::GetDataByCategory(ITEM_EFFECT_CATEGORY::RecruitTicket)->uID};
  for (const MarketPremiumTBLData& band : MarketPremiumTBL::Rows()) items.insert(band.nItemUID);
  for (const MarketCouponTBLData& coupon : MarketCouponTBL::Rows()) items.insert(coupon.uID);
  for (int itemID : items) EXPECT_GT(std::ranges::count(Catalogue(), itemID, &Goods::itemID), 0) << itemID;
}

// The fee is a whole percentage, so any other coupon would take off less than it promises.
TEST(Shop, CouponsTakeOffWhatTheyPromise) {
  LoadTables();
  for (const MarketCouponTBLData& coupon : MarketCouponTBL::Rows())
    EXPECT_EQ(MarketTerms::kFee * coupon.discountPercent % 100, 0) << coupon.uID;
}

TEST(Shop, LimitsAndWaitingTimesEnd) {
  ShopRecord record;
  const Goods &ticket = *FindGoods(134), &pack = *FindGoods(201);
  for (int i = 0; i < 3; ++i) record.CountPurchase(ticket);
  record.CountPurchase(pack);
  EXPECT_TRUE(record.IsExhausted(ticket));
  EXPECT_FALSE(record.IsReady(pack));
  DateTime::MoveNow(TimeSpan::FromHours(25));
  EXPECT_FALSE(record.IsExhausted(ticket));
  EXPECT_TRUE(record.IsReady(pack));
  DateTime::MoveNow(TimeSpan::FromHours(-25));
}
