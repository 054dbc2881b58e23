#include "standin/roulette/Wheels.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"
#include "standin/trade/Trades.h"

USER_KEEPS(Spins)

namespace StandIn {

const Wheel& WheelOf(Roulette::eType type) {
  // Gold buys the tickets for this wheel, so it holds no diamonds and no tickets for games.
  static constexpr Wheel kGold{
      {{102, 1, 2}, {1, 1000, 22}, {208, 1, 10}, {1, 500, 24}, {101, 1, 4}, {201, 2, 18}, {1, 3000, 6}, {241, 2, 14}}};
  static constexpr Wheel kCash{
      {{103, 1, 1}, {2, 5, 30}, {105, 1, 1}, {202, 1, 31}, {2, 10, 14}, {208, 1, 6}, {243, 1, 14}, {2, 20, 3}}};
  return type == Roulette::eType::CASH ? kCash : kGold;
}

int Spin(Peers& peers, const Wheel& wheel) {
  std::vector<int> chances;
  for (const Prize& prize : wheel) chances.push_back(prize.chance);
  return DrawByWeight(peers, chances).value();
}

int Spins::freeLeft() const { return freeSpinDay == DayNo() ? 0 : 1; }

}  // namespace StandIn
