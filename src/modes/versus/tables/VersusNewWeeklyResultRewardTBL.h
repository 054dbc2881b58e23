#pragma once

#include "app/tables/Table.h"
#include "league/VersusTypes.h"

/// The reward for a range of places at the end of a week.
struct VersusNewResultRewardData {
  Versus::eModeType modeType;
  Versus::eRankKind rankKind;
  /// The first and the last place of the range; class ids if the kind is `UserClass`.
  int rankMin, rankMax;
  /// "-" for none.
  std::string rankIcon;
  int64_t rewardMoney;
  int rewardItemId1;
  int64_t rewardItemValue1;
  int rewardItemId2;
  int64_t rewardItemValue2;
};

/// The weekly rewards of each mode and ranking.
class VersusNewWeeklyResultRewardTBL : public ListTable<VersusNewWeeklyResultRewardTBL, VersusNewResultRewardData> {
 public:
  /// The rewards of one ranking, in the order of the file.
  static std::vector<const VersusNewResultRewardData*> GetDataList(Versus::eModeType mode, Versus::eRankKind kind);
  /// The first row whose range includes the place, or null.
  static const VersusNewResultRewardData* GetData(Versus::eModeType mode, Versus::eRankKind kind, int rank);

 private:
  VersusNewResultRewardData ReadRow(const Row& row) override;
};
