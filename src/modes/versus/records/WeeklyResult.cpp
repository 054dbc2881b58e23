#include "modes/versus/records/WeeklyResult.h"

#include "user/items/ItemLists.h"

namespace Versus {

eRankKind RewardInfo::GetRankKind(Type type) {
  using enum eRankKind;
  constexpr std::array kinds{UserClass, UserRank, MaxSuccessive, HomeRun, StrikeOut};
  return HasIndex(kinds, type) ? At(kinds, type) : Max;
}

std::vector<ItemUnit> RewardInfo::GetTotalRewardItem() const {
  std::vector<ItemUnit> totals;
  for (const RewardItemEx& reward : rewardItems) AddItemUnit(totals, reward.item);
  return totals;
}

}  // namespace Versus
