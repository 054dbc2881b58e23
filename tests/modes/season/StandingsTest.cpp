#include "modes/season/standings/TeamRanking.h"

using namespace Season;

namespace {

/// Builds the standings from each team's wins and losses. Team 1 is the user's, and is added last.
TeamRanking Table(const std::vector<std::pair<int, int>>& records) {
  TeamRanking table;
  for (int id = Count(records); id >= 1; --id) {
    auto row = MakePtr<TeamRankInfo>(id, id == 1 ? 0 : 1, 1, 1);
    row->ApplyTeamRecord(records[id - 1].first, records[id - 1].second, 1, 0);
    table.Add(row);
  }
  return table;
}

std::string Read(const TeamRanking& table) {
  std::string text;
  for (const auto& row : table.teamRanks) text += Format("{0}.{1}({2}) ", row->ranking, row->teamID, row->gameBehind);
  return text;
}

TEST(Standings, EqualRecordsShareARankWithTheUserFirst) {
  TeamRanking table = Table({{2, 1}, {2, 1}, {4, 2}, {0, 0}, {0, 3}});
  table.ApplyRanking();
  EXPECT_EQ(Read(table), "1.3(0) 2.1(0.5) 2.2(0.5) 4.4(1) 5.5(2.5) ");
  table.ApplyUniqueRank();
  EXPECT_EQ(Read(table), "1.3(0) 2.1(0.5) 3.2(0.5) 4.4(1) 5.5(2.5) ");
  EXPECT_EQ(table.Find(2)->prevRanking, 2);

  table = Table({{10, 1}, {2, 0}});
  table.ApplyRanking();
  EXPECT_EQ(Read(table), "1.2(0) 2.1(-3.5) ");
}

TEST(Standings, ALossTurnsAWinningStreakToMinusOneAndADrawEndsIt) {
  TeamRankInfo row(1, 0, 1, 1);
  for (auto [lead, streak] : {std::pair{1, 1}, {5, 2}, {-1, -1}, {-2, -2}, {0, 0}, {3, 1}}) {
    row.ApplyGameResult(lead);
    EXPECT_EQ(row.winContinue, streak);
  }
  EXPECT_FLOAT_EQ(row.winRate, 0.6f);
}

TEST(Standings, TeamsRankWithinTheirDivisionOrTheirWholeLeague) {
  for (bool byDivision : {true, false}) {
    TeamRankingEx all;
    for (int id = 0; id < 8; ++id) all.Add(MakePtr<TeamRankInfo>(id, 1, 1 + id % 2, 1 + id / 4), byDivision);
    EXPECT_EQ(all.GetRanking(2, 2)->teamCount(), byDivision ? 2 : 4);
    EXPECT_EQ(all.GetRanking(2, 3) == nullptr, byDivision);
  }
}

}  // namespace
