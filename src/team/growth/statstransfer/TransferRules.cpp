#include "team/growth/statstransfer/TransferRules.h"

#include "cards/PlayerBase.h"
#include "cards/growth/UpgradeUtility.h"

namespace TransferRules {
namespace {

constexpr uint32_t kBase = 1u << ToInt(StatusCategory::Base), kTransferred = 1u << ToInt(StatusCategory::StatsTransfer);

}  // namespace

int CompareValue(const PlayerBase& card, PlayerAddStat stat) {
  return card.GetStat(stat, Bit32Flag(kBase | kTransferred));
}

int Gain(const PlayerBase& target, const PlayerBase& resource, PlayerAddStat stat) {
  if (target.isPitcher() != resource.isPitcher()) return 0;
  return std::max(CompareValue(resource, stat) - CompareValue(target, stat), 0);
}

std::vector<PlayerAddStat> GainingStats(const PlayerBase& target, const PlayerBase& resource) {
  std::vector<PlayerAddStat> stats;
  for (PlayerAddStat stat : TeamManage::Upgrade::Utility::RoleStats(target.isPitcher())) {
    if (Gain(target, resource, stat) > 0) stats.push_back(stat);
  }
  return stats;
}

}  // namespace TransferRules
