/*
 * Checks how the card and league tables read their lines and answer lookups, including values
 * outside their range. Most tests load a few hand-written lines into a shared table through
 * TableText, chosen so that a wrong column, order or default gives a different result. The last
 * test loads the real tables and follows the references from every player to the rows they name.
 */
#include "app/tables/strings/StringTBL.h"
#include "cards/tables/ManageLevelupExpTBL.h"
#include "cards/tables/PlayerDefineEmblemTBL.h"
#include "cards/tables/PlayerDefineEnchantTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerDefinePitchTBL.h"
#include "cards/tables/PlayerDefinePositionColorTBL.h"
#include "cards/tables/PlayerDefinePositionPenaltyTBL.h"
#include "cards/tables/PlayerDefineSignatureTBL.h"
#include "cards/tables/PlayerReportPitcherTBL.h"
#include "cards/tables/SkillGradeTBL.h"
#include "cards/tables/SkillListTBL.h"
#include "league/tables/TeamColorTBL.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "tests/cards/CardTest.h"
#include "tests/support/Cards.h"

namespace {

TEST(PlayerTBL, OnlyPlayersWhoAreRetiredAndHiddenAreLeftOut) {
  Log::Capture log;
  // Player 2 has 0 in both flags and is skipped. The second line for player 3 ends the loading, so
  // player 4 is never read: the count is 2, for players 1 and 3, and the first line for player 3
  // stays in force.
  TableText players(PlayerTBL::Inst(), PlayerLine(1, {{93, "-"}, {102, "0,1"}}) + PlayerLine(2, {{102, "0,0"}}) +
                                           PlayerLine(3, {{93, "07"}}) + PlayerLine(3, {}) + PlayerLine(4, {}));
  EXPECT_FALSE(players.isLoaded);
  EXPECT_EQ(PlayerTBL::Inst().ToString(), "PlayerTBL(2)");
  EXPECT_TRUE(PlayerFactory::BuildNewCard(1)->isRetiredCard());
  EXPECT_FALSE(PlayerFactory::BuildNewCard(1)->isMonthly());
  EXPECT_FALSE(PlayerFactory::BuildNewCard(2));
  EXPECT_EQ(PlayerTBL::GetData(3)->monthly, "07");
}

TEST(CardTables, AValueOutsideAllBandsGetsTheFirstBand) {
  using Table = PlayerDefinePositionColorTBL;
  // Both ends belong to a band, so 79 is still B.
  TableText bands(Table::Inst(), "0,0,49,C,0,1\n1,50,79,B,0,1\n2,80,100,A,0,1");
  EXPECT_EQ(Table::GetData(79)->grade, "B");
  EXPECT_EQ(Table::GetData(101)->grade, "C");
  EXPECT_EQ(Table::GetNextData(49)->grade, "B");
  // The top band is its own successor. A value outside all bands has none, unlike GetData, which
  // falls back to the first band.
  EXPECT_EQ(Table::GetNextData(80)->grade, "A");
  EXPECT_FALSE(Table::GetNextData(101));
  Table::Inst().Destroy();
  // An emptied table has no first band to fall back on, so the result is null.
  EXPECT_FALSE(Table::GetData(1));
}

TEST(CardTables, PenaltiesAreTheFirstEightCellsOfTheFirstLine) {
  // The value 7.5 is the eighth cell. The ninth cell and the second line hold other numbers, so
  // reading too far would show, and Max gives 0 and not the 8 that stands there.
  TableText penalties(PlayerDefinePositionPenaltyTBL::Inst(), "0,1,2,3,4,5,6,7.5,8\n9,9,9,9,9,9,9,9");
  EXPECT_EQ(PlayerDefinePositionPenaltyTBL::GetData(PositionPenaltyType::Throw_Penalty), 7.5f);
  EXPECT_EQ(PlayerDefinePositionPenaltyTBL::GetData(PositionPenaltyType::Max), 0);
}

TEST(CardTables, ExperienceIsSummedInLevelOrder) {
  // In level order the steps 10, 20 and 30 add up to 10, 30 and 60. So 59 is still level 2, 60 is
  // level 3, and more experience doesn't go beyond the last level. The line of group 2 must not be
  // mixed in.
  TableText levels(ManageLevelupExpTBL::Inst(), "1,3,30\n2,1,999\n1,1,10\n1,2,20");
  for (auto [exp, level] : {std::pair{0, 0}, {10, 1}, {59, 2}, {60, 3}, {9999, 3}}) {
    EXPECT_EQ(ManageLevelupExpTBL::GetLevelByTotalExp(1, exp), level) << exp;
  }
  // A group without lines gets fixed defaults: level 1 whatever the experience, and 20 as the
  // highest level.
  EXPECT_EQ(ManageLevelupExpTBL::GetLevelByTotalExp(5, 9999), 1);
  EXPECT_EQ(ManageLevelupExpTBL::GetMaxPlayerLevel(5), 20);
}

TEST(CardTables, AClubUsesItsHighestTeamIdAndLeagueZeroIsLeftOut) {
  auto line = [](int teamID) { return Format("{0},5,n,g,home,away,1,2{1}\n", teamID, Cells(17, 0)); };
  // The highest id stands in the middle, so neither taking the first line nor taking the last
  // would pass.
  TableText list(TeamListTBL::Inst(), line(105) + line(305) + line(205));
  const TeamListData* team = TeamListTBL::GetDataFromTeamNO(5);
  EXPECT_EQ(std::tuple(team->teamID, team->homeFlag(), team->homeUniform()), std::tuple(305, "home", 1));

  TableText groups(TeamGroupTBL::Inst(),
                   "1,0,0,0,0,0,0,0,1,1,2,1,1,-\n2,0,0,0,0,0,0,0,2,1,0,1,1,-\n98,0,0,0,0,0,0,0,0,1,2,1,1,-");
  // Rows 1 and 98 both name league 2, which is listed once. Row 2 names league 0 and adds none.
  EXPECT_EQ(TeamGroupTBL::GetLeagueIDs(), std::vector{2});
  EXPECT_EQ(Count(TeamGroupTBL::GetListDataWithoutGroup()), 1);
  EXPECT_FALSE(TeamGroupTBL::GetData(98));
}

TEST(League, EveryCardFindsTheTableRowsThatItNames) {
  LoadTables();
  // Sets count a person once, even when a club has several versions of him.
  std::map<int, std::set<int>> peopleOfClub;
  std::map<int, std::set<PlayerPosition>> positionsOfClub;
  for (const PlayerData& data : PlayerTBL::Rows()) {
    SCOPED_TRACE(data.playerID);
    auto card = TestCards::Card(data.playerID, 10, 3);
    peopleOfClub[data.teamNo].insert(data.playerNO);
    positionsOfClub[data.teamNo].insert(data.mainPosition);
    // The row's status is the sum of seven stats, so a seventh of it is the average before growth.
    // The card's growth must add more than 15 to that.
    EXPECT_GT(card->overall(), data.playerStatus / 7 + 15);
    EXPECT_THAT(data.playerStatus / 7, testing::AllOf(testing::Ge(40), testing::Le(110)));
    EXPECT_FALSE(card->IsPanaltyPositionEx(data.mainPosition));
    // Having a first pitch, having a pitcher's report and being a pitcher must all agree, in both
    // directions.
    EXPECT_EQ(card->IsValidPitch(PitchType::Pitch1), card->isPitcher());
    EXPECT_EQ(PlayerReportPitcherTBL::GetData(data.reportPitcherID) != nullptr, card->isPitcher());
    for (const auto& pitch : data.pitchStat)
      EXPECT_TRUE(!pitch.isValid() || PlayerDefinePitchTBL::GetData(pitch.pitchID));
    EXPECT_TRUE(StringPlayerTBL::GetData(data.nameData.stringID) &&
                StringPlayerTBL::GetData(data.lastNameData.stringID));
    EXPECT_TRUE(StringTBL::GetData(PlayerDefineKindTBL::GetKindData(data.kind)->stringID));
    EXPECT_TRUE(PlayerDefineEmblemTBL::GetData(data.subKind));
    EXPECT_NE(PlayerDefineSignatureTBL::GetPath(data.playerNO), "");
    EXPECT_EQ(TeamListTBL::GetData(data.teamID)->teamNo, data.teamNo);
  }
  // The loop below takes the first ten rows, so a wrong number of clubs ends the test here.
  ASSERT_EQ(Count(TeamGroupTBL::GetTeamData()), 10);
  for (const TeamGroupData& club : std::span(TeamGroupTBL::Rows()).first(10)) {
    EXPECT_EQ(Count(peopleOfClub[club.teamGroupNo]), 28);
    EXPECT_EQ(Count(positionsOfClub[club.teamGroupNo]), 12);
    EXPECT_TRUE(TeamColorTBL::GetData(club.teamMainColorId) && StringTBL::GetData(club.commonNameShortNo));
  }
  for (const auto& card : TestCards::FillCardManager(300)) {
    EXPECT_TRUE(PlayerDefineEnchantTBL::GetData(card->playerEnchant));
    // A uid of 0 means no skill, so there is no row to look up.
    if (card->skillUID != 0) {
      EXPECT_TRUE(SkillGradeTBL::GetData(SkillListTBL::GetData(card->skillUID)->skillGrade));
    }
  }
  CardManager::Inst().Destroy();
}

}  // namespace
