#include "standin/cards/Cards.h"

namespace StandIn {

int64_t MarketPrice(int playerID, int enchant, int rank) {
  // Special cards stand in their club's ids from place 101 on, the rarest last.
  constexpr int kFirstSpecial = 101;
  constexpr std::array kPercentOfLevel{100, 100, 130, 170, 220, 290, 380, 500, 660, 880, 1200};
  int rarity = std::max(0, playerID % 1000 - kFirstSpecial + 1);
  int64_t atFirstLevel = 2000 + playerID % 7 * 100 + 3000 * rarity;
  return atFirstLevel * At(kPercentOfLevel, std::min(enchant, Count(kPercentOfLevel) - 1)) / 100 * (2 + rank) / 2;
}

StatValues Card::TrainedStats() const {
  StatValues sums{};
  for (const TrainedPhase& trained : training) std::ranges::transform(sums, trained.gains, sums.begin(), std::plus());
  return sums;
}

}  // namespace StandIn
