#include "standin/buffs/Benefits.h"

namespace StandIn {

int MostOf(Benefit benefit) {
  switch (benefit) {
    case Benefit::Discount:
      return 20;
    case Benefit::Growth:
      return 30;
    case Benefit::Exchange:
      return 10;
    case Benefit::MarketFee:
      return 5;  // In percent of the price. The market's fee is 10 percent of it, so half of the fee remains.
    default:
      return 50;  // Gold from games.
  }
}

int PercentOf(const Peers& peers, const User& user, Benefit benefit) {
  int sum = 0;
  for (const Promise* promise = Promise::first; promise; promise = promise->next)
    sum += promise->percent(peers, user, benefit);
  return std::clamp(sum, 0, MostOf(benefit));
}

int64_t Raised(int64_t gold, const Peers& peers, const User& user, Benefit benefit) {
  return gold + gold * PercentOf(peers, user, benefit) / 100;
}

}  // namespace StandIn
