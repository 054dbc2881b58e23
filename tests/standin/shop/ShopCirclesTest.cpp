#include "economy/shop/tables/RuleItemTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "modes/turnversus/tables/TurnVersusPointResultItemTBL.h"
#include "standin/packs/Draws.h"
#include "standin/packs/Packs.h"
#include "standin/shop/Catalogue.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

/// What the shop sells for gold or for mileage, with the prices in gold. Users get mileage by spending gold.
std::vector<std::pair<const Goods*, double>> SoldForGold() {
  constexpr double kMile = 100;
  std::vector<std::pair<const Goods*, double>> sold;
  for (const Goods& goods : Catalogue()) {
    bool isForMiles = goods.pays == GoodsBuyMethod::Mileage;
    if (goods.price > 0 && (isForMiles || goods.pays == GoodsBuyMethod::Gold))
      sold.emplace_back(&goods, goods.price * (isForMiles ? kMile : 1));
  }
  return sold;
}

/// The item itself, and everything that it may contain.
std::vector<int> Contents(int itemID) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  std::vector<int> ids{itemID};
  if (item && item->effectCategory() == ITEM_EFFECT_CATEGORY::Package) {
    for (const auto& content : RulePackageTBL::GetData(item->itemEffectValue)->lstDetailsItem)
      ids.push_back(content.uID);
  } else if (item && item->effectCategory() == ITEM_EFFECT_CATEGORY::SkillPack) {
    for (const auto& content : RuleItemTBL::GetData(item->itemEffectValue)->lstDetailsItem) ids.push_back(content.uID);
  }
  return ids;
}

/// What a player out of the pack can be sold for, on average.
double SalesOf(Peers& peers, const ItemTBLData& pack) {
  constexpr int kPacks = 3000;
  double sales = 0;
  for (const Card& card : DrawPlayers(peers, pack.itemEffectValue, kPacks)) sales += Circle::kDearestSale * card.price;
  return sales / kPacks;
}

}  // namespace

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
TEST(NoCirclePays, SellingThePlayersOfAPack) {
  LoadTables();
  Peers peers;
  for (auto [goods, price] : SoldForGold()) {
    const ItemTBLData* item = ItemTBL::Find(goods->itemID);
    if (item->effectCategory() != ITEM_EFFECT_CATEGORY::PlayerPack) continue;
    SCOPED_TRACE(goods->id);
    Circle::ExpectLoss(price, SalesOf(peers, *item));
  }
}

TEST(NoCirclePays, SellingThePlayersOfAClubsPack) {
  constexpr int kClubPack = 114, kClubs = 10;
  LoadTables();
  Peers peers;
  for (peers.user.teamNo = 1; peers.user.teamNo <= kClubs; ++peers.user.teamNo) {
    SCOPED_TRACE(int{peers.user.teamNo});
    Circle::ExpectLoss(Circle::PriceOf(kClubPack), SalesOf(peers, *ItemFor(peers.user, kClubPack)));
  }
}

TEST(NoCirclePays, ItemsThatUsersCanGetWithoutLimitContainNoDiamondsOrGameTickets) {
  using enum ITEM_EFFECT_CATEGORY;
  LoadTables();
  std::vector<int> endless;
  for (auto [goods, price] : SoldForGold()) endless.push_back(goods->itemID);
  for (const auto& prize : TurnVersusPointResultItemTBL::Rows()) endless.push_back(prize.itemUID);
  for (int itemID : endless) {
    for (int content : Contents(itemID)) {
      const ItemTBLData* item = ItemTBL::Find(content);
      ASSERT_TRUE(item) << content;
      EXPECT_FALSE(
          Contains(std::array{Cash, CPIFreeCash, QuickTicket, VersusTicket, HomerunTicket}, item->effectCategory()))
          << itemID << " holds " << content;
    }
  }
}
