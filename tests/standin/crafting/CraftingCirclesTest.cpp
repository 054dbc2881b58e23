/*
 * Checks that crafting a card costs more than the card brings back. CardsFor fills a recipe's
 * slots with the cheapest cards that they accept, and CataloguePrice adds the item that a legend
 * needs. A legend is turned into gold by a sale on the market, a monster card by its release.
 */
#include "cards/PlayerFactory.h"
#include "cards/recipes/LegendMaterialTBL.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/monster/MosterMaterialTBL.h"
#include "crafting/monster/MosterPlayerListTBL.h"
#include "standin/cards/Cards.h"
#include "standin/shop/Catalogue.h"
#include "team/inventory/ManagePlayerReleaseTBL.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

namespace {

/// The price of the cheapest cards that fit the slots.
double CardsFor(const std::vector<PlayerMaterialData>& slots) {
  constexpr int kDearestOnSale = 3;
  double sum = 0;
  for (const PlayerMaterialData& data : slots) {
    if (data.isValid()) continue;
    PlayerMaterial slot(data);
    double cheapest = 1e9;
    for (const PlayerData& player : PlayerTBL::Rows()) {
      if (data.playerID > 0 && data.playerID != player.playerID) continue;
      // A slot may ask for a level above 3, so the search goes up to that level if need be.
      for (int enchant = 1; enchant <= std::max(kDearestOnSale, data.enchant); ++enchant) {
        double price = StandIn::MarketPrice(player.playerID, enchant, 0);
        // Prices are taken to rise with the level, so higher levels need not be tried, and no card
        // is built for them.
        if (price >= cheapest) break;
        if (slot.Accepts(*PlayerFactory::BuildNewCard(player.playerID, enchant, 0))) cheapest = price;
      }
    }
    sum += cheapest * Circle::kCheapestCard;
  }
  return sum;
}

int CataloguePrice(int itemID) {
  auto goods = StandIn::Catalogue();
  // The item must be on sale in the catalogue, or there is no price to return.
  return FindIf(goods, [&](const StandIn::Goods& each) { return each.itemID == itemID; })->price;
}

}  // namespace

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
TEST(NoCirclePays, SellingACraftedLegend) {
  LoadTables();
  for (const LegendPlayerTBLData& legend : LegendPlayerListTBL::Rows()) {
    auto& recipe = *LegendMaterialTBL::Find(legend.cardType, legend.legendUID);
    SCOPED_TRACE(legend.playerID);
    Circle::ExpectLoss(CardsFor(recipe.lstPlayerData) + CataloguePrice(recipe.itemID),
                       Circle::kDearestSale * StandIn::MarketPrice(legend.playerID, 1, 0));
  }
}

TEST(NoCirclePays, ReleasingACraftedMonsterCard) {
  LoadTables();
  for (const MosterPlayerListData& monster : MosterPlayerListTBL::Rows()) {
    SCOPED_TRACE(monster.playerID);
    auto card = PlayerFactory::BuildNewCard(monster.playerID);
    // A card that cannot be transferred cannot be sold on the market, so only its release is
    // compared with the cost.
    ASSERT_TRUE(PlayerDefineKindTBL::GetIsNoTransfer(card->cardKind()));
    Circle::ExpectLoss(CardsFor(MosterMaterialTBL::GetData(monster.type, monster.monsterID)->lstPlayerData),
                       ManagePlayerReleaseTBL::GetData(card->overall())->releaseReturn);
  }
}
