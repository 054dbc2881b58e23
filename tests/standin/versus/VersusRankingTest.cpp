/*
 * Checks, for three point totals over twenty weeks, that the ranking has enough entries with
 * figures close to those points.
 */
#include "standin/Peers.h"
#include "standin/versus/VersusRanking.h"
#include "tests/support/Tables.h"

using namespace StandIn;

TEST(VersusRanking, EveryUserFindsThreeOthersNearTheirPoints) {
  constexpr int kOpponents = 3, kWeeks = 20;
  LoadTables();
  Peers peers;
  for (int points : {VersusWeek::kStartPoints, 1500, 3000}) {
    for (int weekNo = 1; weekNo <= kWeeks; ++weekNo) {
      std::vector<int> apart;
      for (const Ranker& it :
           RankingOf(peers.users, Versus::eModeType::Action, Versus::eRankRecordType::UserRank, weekNo))
        apart.push_back(std::abs(it.figure - points));
      std::ranges::sort(apart);
      // Index 2 holds the third smallest distance: for 1500 points, three entries must lie within
      // 750.
      EXPECT_LE(At(apart, kOpponents - 1), points / 2) << "with " << points << " points in week " << weekNo;
    }
  }
}
