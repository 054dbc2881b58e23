#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/TeamInfo.h"
#include "crafting/myplayer/tables/MyPlayerPlaypointTBL.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "standin/myplayer/PlayPoints.h"
#include "tests/support/CreatedPlayers.h"
#include "tests/support/season/SeasonClient.h"

namespace {

/// The player's own stats, without what badges, staff and the day's form add.
std::vector<int> OwnStats(const PlayerBase& card) {
  using enum StatusCategory;
  std::vector<int> stats;
  for (int stat = 0; stat < kStatCount; ++stat) {
    for (StatusCategory layer : {Base, Grow}) stats.push_back(card.playerStatus[layer].Get(PlayerAddStat(stat)));
  }
  for (int slot = 0; slot < kPitchSlotCount; ++slot) stats.push_back(card.GetPitchID(PitchType(slot)));
  for (int position = 0; position < kPositionCount; ++position)
    stats.push_back(card.GetPositionStat(PlayerPosition(position)));
  return stats;
}

class MyPlayerInSeason : public SeasonClient {
 protected:
  MyPlayerInSeason() {
    Random::Seed(3);
    made = FieldCreatedPlayers(peers.user);
  }

  static int64_t PointsOf(int uniqueID) { return CardManager::Inst().FindCard_MyPlayer(uniqueID)->playPoint; }

  CreatedPlayers made;
};

TEST_F(MyPlayerInSeason, ACreatedPlayerPlaysWithHisOwnStatsAndEarnsPoints) {
  Create(1);
  Step();
  StartGame(Match::PlayType::Relay);
  const Match::TeamInfo& team = *season().matchDataMgr->userTeamInfo();
  EXPECT_TRUE(team.startIsMyPlayer());
  for (int id : {made.pitcher, made.shortstop}) {
    EXPECT_EQ(OwnStats(*team.FindPlayer(id)), OwnStats(*CardManager::Inst().FindCard(id))) << id;
  }
  EXPECT_EQ(team.FindPlayer(made.pitcher)->GetPositionStat(PlayerPosition::SP), 100) << "the share of them he has here";

  int64_t before = PointsOf(made.pitcher);
  PlayQuickly();
  FinishRound();
  int64_t earned = 0;
  for (const auto& entry : season().myPlayerPlayPointMgr.playPointInfo) {
    if (entry.uniqueId == made.pitcher) earned += entry.playPoint;
  }
  EXPECT_GT(earned, 0);
  EXPECT_EQ(PointsOf(made.pitcher), before + earned);
  Restart();
  EXPECT_EQ(PointsOf(made.pitcher), before + earned);
}

TEST_F(MyPlayerInSeason, NoKindOfPlayEarnsMoreThanItsLimit) {
  using Batting = BatterRecord::Type;
  constexpr int kLevel = 1;
  StandIn::Lines lines;
  auto& line = lines.batting[made.shortstop];
  At(line, Batting::Hit1) = 2;
  At(line, Batting::Homerun) = 9;
  lines.batting[peers.user.lineup.front().uniqueID] = line;
  auto game = StandIn::PlayPoints::Earn(peers.user, StandIn::PlayPoints::kSeason, kLevel, lines);
  constexpr int kSingle = 1, kHomerun = 4;
  auto rows = MyPlayerPlaypointTBL::GetRecord(StandIn::PlayPoints::kSeason, kLevel);
  auto row = [&](int record) { return *FindIf(rows, [&](auto* it) { return it->recordType == record; }); };
  ASSERT_EQ(game.totals.size(), 1) << "nobody else earns any";
  EXPECT_EQ(game.totals.at(made.shortstop), 2 * row(kSingle)->playPoint + row(kHomerun)->maxPlayPoint);
}

TEST_F(MyPlayerInSeason, ACreatedPitcherStandsOnTheMoundEvenAfterARestart) {
  auto watchUntilHePitches = [&] {
    AppScene::Load(SceneType::GamePlayScene);
    ASSERT_TRUE(driver.WaitUntil(
        [&] {
          if (!Match::Instance::gameMgr || Match::Instance::isLoading()) return false;
          const Match::GameManager& game = *Match::Instance::gameMgr;
          return game.GetGameState() == Match::StateType::ThrowWait &&
                 game.defenseTeam->pitcher()->matchId() == Match::MatchId{made.pitcher, true};
        },
        900));
  };
  Create(1);
  Step();
  StartGame(Match::PlayType::View);
  watchUntilHePitches();
  SavePictures("MyPlayerOnTheMound");
  Restart();
  ASSERT_TRUE(ResumeGame());
  watchUntilHePitches();
  SavePictures("MyPlayerOnTheMoundAgain");
}

}  // namespace
