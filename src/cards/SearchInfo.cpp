/*
 * Translates the stat picked in the UI into a group of stats and an index within that group,
 * counted from the group's first stat.
 */
#include "cards/SearchInfo.h"

namespace Auction {

void SearchInfo::SetSelectStat(MyPlayerGrowPlayerStatUI::PlayerStat stat) {
  using enum MyPlayerGrowPlayerStatUI::PlayerStat;
  auto set = [&](StatType type, auto first) {
    statType = type;
    statIndex = ToInt(stat) - ToInt(first);
  };
  // The groups are tested from the highest enum value down, so the order of the tests matters. The
  // stat two places after `B_LContact` gives `Batter` and index 2.
  if (stat >= B_LContact) return set(StatType::Batter, B_LContact);
  if (stat >= P_Stamina) return set(StatType::Pitcher, P_Stamina);
  stat >= P_Control ? set(StatType::PitchType, P_Control) : set(StatType::None, None);
}

}  // namespace Auction
