#include "cards/staff/StaffTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "standin/buffs/Benefits.h"
#include "standin/cards/Cards.h"
#include "team/growth/enchant/EnchantRates.h"
#include "team/growth/enchant/EnchantTables.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

namespace {

constexpr int kHighestLevel = 10, kHighestRank = 3;

/// The best chances that a user can have: cards of the same player as material, all events running, and the best staff.
struct BestTerms {
  double ChanceFrom(int level, double cards, int trainerRate) const {
    int64_t equalRate = cards * ManageEnchantEqualPlayerTBL::Get_AdditionalRate(1);
    EnchantRates rates{.baseRate = EnchantRates::Term(ManageEnchantPerTBL::Find(level)->maxPerValue, event),
                       .trainerRate = EnchantRates::Term(trainerRate, event),
                       .staffRate = EnchantRates::Term(staffRate),
                       .cardRate = EnchantRates::Term(equalRate, event)};
    return std::min(1., double(rates.total()) / EnchantRates::kCertain);
  }

  /// What a level costs on average, in gold. After a failure the card is one level lower; `lostLevel` is what it costs
  /// to raise it again.
  double CostOfLevel(int playerID, int level, double lostLevel) const {
    // The prices of the trainers by their grades; 0 is for going without one.
    constexpr std::array kTrainers{0, 500, 800, 1500, 2500, 5000, 10000, 25000};
    double price = MarketPrice(playerID, level, 0);
    double cards = price / MarketPrice(playerID, 1, 0) * 100 / (100 + event);
    int restore = ManageEnchantRestoreTBL::GetData(price)->GetCost(event) * Circle::kDiamond;
    double least = std::numeric_limits<double>::max();
    for (int grade = 0; int trainer : kTrainers) {
      const EnchantTrainerData* row = ManageEnchantTrainerTBL::Find(grade++);
      double chance = ChanceFrom(level, cards, row ? row->value : 0);
      double attempt = Circle::kCheapestCard * cards * MarketPrice(playerID, 1, 0) + trainer;
      least = std::min(least, (attempt + (1 - chance) * std::min<double>(lostLevel, restore)) / chance);
    }
    return least;
  }

  int event = MostOf(Benefit::Growth);
  int staffRate = std::ranges::max(StaffTBL::Rows(), {}, &StaffData::teamEffectValue).teamEffectValue;
};

}  // namespace

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
TEST(NoCirclePays, RaisingABoughtCard) {
  LoadTables();
  BestTerms terms;
  double mostBack = 0;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    double spent = Circle::kCheapestCard * MarketPrice(player.playerID, 1, 0), lostLevel = 0;
    for (int level = 1; level < kHighestLevel; ++level) {
      spent += lostLevel = terms.CostOfLevel(player.playerID, level, lostLevel);
      // At the highest level, the card is sold at the highest rank, as if ranks cost nothing.
      int rank = level + 1 == kHighestLevel ? kHighestRank : 0;
      mostBack = std::max(mostBack, Circle::kDearestSale * MarketPrice(player.playerID, level + 1, rank) / spent);
    }
  }
  Circle::ExpectLoss(1, mostBack);
}
