#include "modes/versus/records/WeeklyResult.h"

namespace Versus {

eRankKind RewardInfo::GetRankKind(Type type) {
  using enum eRankKind;
  constexpr std::array kinds{UserClass, UserRank, MaxSuccessive, HomeRun, StrikeOut};
  return HasIndex(kinds, type) ? At(kinds, type) : Max;
}

std::vector<ItemUnit> RewardInfo::GetTotalRewardItem() const {
  std::vector<ItemUnit> totals;
  for (const auto& [type, item] : rewardItems) {
    auto total = std::ranges::find(totals, item.itemID, &ItemUnit::itemID);
    if (total == totals.end()) {
      totals.push_back(item);
    } else {
      total->itemCount += item.itemCount;
    }
  }
  return totals;
}

}  // namespace Versus
