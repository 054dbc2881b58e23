#include "standin/trade/Trades.h"

#include <numeric>

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Trades)

namespace StandIn {

std::optional<int> DrawByWeight(Peers& peers, const std::vector<int>& weights) {
  int total = std::reduce(weights.begin(), weights.end());
  if (total < 1) return {};
  int roll = peers.Roll(total), index = 0;
  while ((roll -= weights[index]) >= 0) ++index;
  return index;
}

uint8_t DrawPlayStyle(Peers& peers) { return ToInt(PlayStyle::RED) + peers.Roll(ToInt(PlayStyle::YELLOW)); }

bool AreDistinct(const std::vector<int>& ids) { return std::set(ids.begin(), ids.end()).size() == ids.size(); }

}  // namespace StandIn
