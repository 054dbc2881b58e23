#include "cards/rosters/RosterManager.h"
#include "match/core/DataManager.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "modes/season/allstar/AllStarTeam.h"
#include "modes/teams/TeamFactory.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"
#include "tests/support/match/Teams.h"

using namespace Match;
using namespace TeamFactory;

namespace {

using Match::FieldType;

class TeamBuilding : public testing::Test {
 protected:
  /// Gives the user's roster the lineups of club 1.
  TeamBuilding() {
    RosterManager::Inst().Destroy();
    Ptr<Roster> roster = RosterManager::Inst().BuildRoster(1);
    for (bool isWithDH : {false, true}) {
      Ptr<TeamInfo> club = TestTeams::Club(1, FieldType::Home, 0, isWithDH);
      for (const auto& card : club->players) {
        Ptr<PlayerBase>& own = owned[card->playerID()];
        if (!own) own = card->Clone();
        roster->ApplyLineup(card->slotIndex(), card->position(), own, isWithDH);
      }
    }
    roster->ApplyLineup(8, PlayerPosition::DH, nullptr, false);
  }
  ~TeamBuilding() override { RosterManager::Inst().Destroy(); }

  Map<int, Ptr<PlayerBase>> owned;
  DataManager setUp{GameMode::Season};
  Log::Capture log;
};

TEST_F(TeamBuilding, EveryClubCanTakeTheFieldWithAndWithoutADesignatedHitter) {
  for (bool isWithDH : {true, false}) {
    for (int club = 1; club <= 10; ++club) {
      int starter = club % 5;
      for (const auto& info :
           {_Build_AITeam(900 + club, starter, {}, isWithDH), _Build_Team(900 + club, starter, isWithDH, true),
            _Build_MyTeam(900 + club, 1, starter, isWithDH)}) {
        Team team;
        ASSERT_TRUE(team.Initialize(info)) << Join(log.errors, "\n");
        EXPECT_EQ(team.pitcher()->pitcherIdx(), starter);
        EXPECT_EQ(team.pitcher()->batterIdx() >= 0, !isWithDH);
        EXPECT_EQ(team.pitchers.back()->position(), PlayerPosition::CP);
      }
    }
  }
}

TEST_F(TeamBuilding, TheUsersTeamHasCopiesOfTheirCardsAndARebuildReplacesIt) {
  setUp.setInfo.isWithDH = true;
  ASSERT_TRUE(BuildSeasonMyTeam(setUp, FieldType::Home, 901, 2, true));
  ASSERT_TRUE(BuildSeasonAITeam(setUp, FieldType::Away, 902, 0, {.level = 5, .enchant = 3}, false));
  Ptr<TeamInfo> before = setUp.userTeamInfo();
  ASSERT_TRUE(RebuildSeasonMyTeam(setUp));
  Ptr<TeamInfo> mine = setUp.teamMgr->homeTeam(), rival = setUp.teamMgr->awayTeam();
  EXPECT_TRUE(setUp.teamMgr->teamCount() == 2 && mine != before && mine->bPlay && mine->starter == 2);
  EXPECT_NE(mine->FindPlayer(TestCards::kCatcher), owned[TestCards::kCatcher]);

  // At this level, the season's tables raise the stats of the rival's first starter by 8, and those of the second by 4.
  auto control = [&](int slot) {
    return rival->GetLineupPitcher(slot)->trainingStatus().Get(PlayerAddStat::P_Control);
  };
  EXPECT_EQ(std::tuple(control(0), control(1)), std::tuple(8, 4));
  EXPECT_NE(rival->teamAbilityIDs[0], 0);
}

TEST_F(TeamBuilding, ABatterOfTheDerbyKeepsHisPlaceInTheOrderAndAGuestFromAnotherClubBatsFirst) {
  constexpr int kPitcher = 2016, kGuest = 3009;
  int slot = _Build_MyTeam(901, 1, 0, true)->FindPlayer(TestCards::kCatcher)->batterIndex;
  ASSERT_TRUE(
      BuildSeasonHRDerby(setUp, FieldType::Away, 901, TestCards::Card(TestCards::kCatcher, 7), true, kPitcher, 0));
  ASSERT_TRUE(BuildSeasonHRDerby(setUp, FieldType::Home, 901, TestCards::Card(kGuest), false, kPitcher, 0));
  EXPECT_EQ(setUp.teamMgr->awayTeam()->GetLineupBatter(slot)->playerEnchant, 7);
  EXPECT_EQ(setUp.teamMgr->homeTeam()->GetLineupBatter(0)->playerID(), kGuest);
  EXPECT_EQ(setUp.teamMgr->homeTeam()->startPitcher()->playerID(), kPitcher);
}

TEST_F(TeamBuilding, AllStarsWithoutACardAreLeftOut) {
  Season::AllStarTeam picks{901,
                            {{.playerID = 2016, .position = PlayerPosition::SP, .lineup = 0, .isAwakening = true},
                             {.playerID = 99, .position = PlayerPosition::C, .lineup = 0},
                             {.playerID = 3005, .position = PlayerPosition::SS, .lineup = 1}}};
  Ptr<TeamInfo> stars = _Build_AllStarTeam(picks, {});
  EXPECT_TRUE(stars->players.size() == 2 && stars->startPitcher()->IsAwakening());
  EXPECT_NE(stars->GetLineupBatter(1)->playStyle, PlayStyle::None);
}

TEST_F(TeamBuilding, AFailureIsLoggedWithItsReasonAndAddsNoTeam) {
  EXPECT_FALSE(BuildSeasonAITeam(setUp, FieldType::Away, 999, 0, {}, false));
  EXPECT_TRUE(log.Has("team 999 has no row"));
  setUp.playRoster = 2;
  EXPECT_FALSE(BuildSeasonMyTeam(setUp, FieldType::Home, 901, 0, true));
  EXPECT_TRUE(log.Has("no roster 2"));
  EXPECT_FALSE(RebuildSeasonMyTeam(setUp));
  EXPECT_EQ(setUp.teamMgr->teamCount(), 0);
}

}  // namespace
