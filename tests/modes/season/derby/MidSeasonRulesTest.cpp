#include <gtest/gtest.h>

#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/records/BatterRecord.h"
#include "modes/season/allstar/AllStarFactory.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HomerunRankers.h"
#include "modes/season/derby/match/HomerunDerbyModule.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "tests/support/Tables.h"
#include "tests/support/season/TestSeason.h"

using namespace Season;

namespace {

class MidSeasonRules : public testing::Test {
 protected:
  MidSeasonRules() {
    Random::Seed(3);
    season.PlayUntilDerby();
  }
  HRDerbyManager& OpenDerby() {
    EXPECT_TRUE(season->ApplyHomerunRankers() && season->ApplyHomerunDerby());
    return *season->events.hrDerbyMgr;
  }

  TestSeason season{2, 7};
};

TEST_F(MidSeasonRules, EachLeagueSendsFourMenToTheHomeRunDerbyButTheUserOnlyOne) {
  auto& mine = season->userTeam()->recordInfo.batterRecords;
  for (int homeruns = 50; const auto& line : mine) line->SetRecord(BatterRecord::Type::Homerun, homeruns++);
  season->leaders.playerRecRankingEx.ClearPlayerRecRanking();
  ASSERT_TRUE(season->ApplyHomerunRankers());
  std::map<int, int> byLeague;
  int users = 0, before = INT_MAX;
  for (const auto& it : season->events.homerunRankers->rankers) {
    ++byLeague[season->teamMgr.FindTeam(it->teamID)->league()];
    users += it->teamID == season->userTeamID();
    EXPECT_LT(it->position, ToInt(PlayerPosition::SP));
    EXPECT_GE(std::exchange(before, it->GetRecord(BatterRecord::Type::Homerun)),
              it->GetRecord(BatterRecord::Type::Homerun));
  }
  EXPECT_EQ(byLeague, (std::map<int, int>{{1, 4}, {2, 4}}));
  EXPECT_EQ(users, 1);

  Ptr<Match::HRDerbyPlayer> first = OpenDerby().players.GetPlayer(1);
  EXPECT_TRUE(first->isUserCtrl);
  EXPECT_NE(first->player, CardManager::Inst().FindCard(first->uniqueID()))
      << "the derby uses a copy of the user's card";
}

TEST_F(MidSeasonRules, ADrawInTheDerbyHoldsUpItsBracket) {
  HRDerbyManager& derby = OpenDerby();
  auto rounds = derby.GetPlayRounds(false);
  for (const auto& round : rounds) round->awayPlayer->SetHomerun(3, 130);
  rounds[2]->homePlayer->SetHomerun(3, 130);
  EXPECT_FALSE(derby.ApplyRoundFinish());
  EXPECT_FALSE(rounds[2]->GetWinner());
  EXPECT_FALSE(derby.rounds.GetRound(2, 1)->awayPlayer);

  for (const auto& side : {rounds[2]->awayPlayer, rounds[2]->homePlayer}) side->Reset();
  rounds[2]->homePlayer->AddHomerun(1, 120);
  EXPECT_TRUE(derby.ApplyRoundFinish());
  EXPECT_EQ(rounds[0]->awayPlayer->sumTotalCount(), 3);
  EXPECT_TRUE(derby.rounds.FindRound(2, rounds[2]->homeIndex, rounds[3]->awayIndex));

  TableText nobodyHits(SeasonHomerunAITBL::Inst(), "2,0,999,0");
  derby.PlayOut(2);
  Ptr<Match::HRDerbyRound> final = derby.rounds.GetRound(3, 1);
  EXPECT_EQ(final->GetWinner(), final->homePlayer) << "a simulated tie goes to the home side";
  EXPECT_EQ(final->homePlayer->player->result, 3);
}

TEST_F(MidSeasonRules, ConcentrationCountsInStepsOfTen) {
  TableText bands(SeasonHomerunDefineTBL::Inst(), "0,0,0,0,0,0,0,1,2,3,4,5,6,7,8,9");
  for (auto [concentration, share] : {std::pair(101, 100), {100, 99}, {91, 99}, {90, 98}, {21, 92}, {20, 91}, {0, 91}})
    EXPECT_EQ(Match::HomerunDerbyModule::StatProbability(concentration), share) << concentration;
}

TEST_F(MidSeasonRules, AnAllStarTeamIsPickedAgainAfterACardIsSold) {
  season->SetHRDerby(1);
  ASSERT_TRUE(season->ApplyAllStarTeams());
  Ptr<AllStarFactory> first = season->events.asFactory;
  EXPECT_EQ(first->userTeam(), &first->teams[season->userTeamLeague() - 1]);
  for (int league = 1; const AllStarTeam& team : first->teams) {
    std::set<int> men;
    std::set<PlayerPosition> positions;
    for (int index = 0; const AllStarPlayer& it : team.players) {
      men.insert(it.playerNO);
      if (index < 9) positions.insert(it.position);
      EXPECT_EQ(it.lineup, index < 14 ? index : index - 14);
      EXPECT_EQ(IsPitcherPosition(it.position), index++ >= 14);
      EXPECT_EQ(season->teamMgr.FindTeam(it.teamID)->league(), league);
    }
    EXPECT_EQ(men.size(), 25u);
    EXPECT_EQ(positions.size(), 9u);
    ++league;
  }

  ASSERT_TRUE(season->ApplyAllStarTeams());
  EXPECT_EQ(season->events.asFactory, first);
  int sold = FindIf(first->userTeam()->players, [](const auto& it) { return it.uniqueID > 0; })->uniqueID;
  CardManager::Inst().RemoveCard(sold);
  ASSERT_TRUE(season->ApplyAllStarTeams());
  EXPECT_FALSE(
      FindIf(season->events.asFactory->userTeam()->players, [&](const auto& it) { return it.uniqueID == sold; }));

  Log::Capture log;
  season->ClearAllStarTeams();
  Config::project = Config::ProjectType::WSX;
  EXPECT_FALSE(season->ApplyAllStarTeams());
}

}  // namespace
