/*
 * Finds weekly rewards by mode, ranking and place. `GetData` scans what `GetDataList` returns, so
 * an unknown ranking is logged there, while a place outside the ranges gives null without a
 * warning.
 */
#include "modes/versus/tables/VersusNewWeeklyResultRewardTBL.h"

TABLE(VersusNewWeeklyResultRewardTBL)

using Band = VersusNewResultRewardData;
using namespace Versus;

std::vector<const Band*> VersusNewWeeklyResultRewardTBL::GetDataList(eModeType mode, eRankKind kind) {
  auto bands = FindRows([&](const Band& band) { return band.modeType == mode && band.rankKind == kind; });
  if (bands.empty()) Log::Warning("[TBL] {0} : vs reward({1},{2}) is not exists!", Inst().ToString(), mode, kind);
  return bands;
}

const Band* VersusNewWeeklyResultRewardTBL::GetData(eModeType mode, eRankKind kind, int rank) {
  for (const Band* band : GetDataList(mode, kind)) {
    // Both ends count: with ranges 1 to 1 and 2 to 10, place 10 gets the second.
    if (rank >= band->rankMin && rank <= band->rankMax) return band;
  }
  return nullptr;
}

Band VersusNewWeeklyResultRewardTBL::ReadRow(const Row& row) {
  // The file counts modes and rankings from 1, so a 1 becomes the enum value 0.
  return {.modeType = eModeType(row.Int(0) - 1),
          .rankKind = eRankKind(row.Int(1) - 1),
          .rankMin = row.Int(2),
          .rankMax = row.Int(3),
          .rankIcon = row.Text(4),
          .rewardMoney = row.Long(5),
          .rewardItemId1 = row.Int(6),
          .rewardItemValue1 = row.Long(7),
          .rewardItemId2 = row.Int(8),
          .rewardItemValue2 = row.Long(9)};
}
