#include "cards/rosters/Roster.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffStatTBL.h"
#include "team/badges/TeamAbilityUtility.h"
#include "tests/support/Cards.h"
#include "tests/support/Tables.h"

using enum PlayerPosition;

TEST(Roster, MovesACardWithinOneLineupOnly) {
  Roster roster(2);
  auto card = TestCards::Card(TestCards::kShortstop);
  roster.ApplyLineup(3, SS, card, true);
  roster.ApplyLineup(3, SS, card, false);
  roster.ApplyLineup(7, LF, card, true);
  for (int outside : {-1, 14}) roster.ApplyLineup(outside, C, card, true);

  EXPECT_FALSE(roster.GetLineupBatterByIndex(3));
  EXPECT_EQ(roster.GetLineupBatterByIndex(3, 0), card);
  EXPECT_EQ(roster.GetLineupBatters(), CardList{card});
  EXPECT_EQ(card->batterIndex, 7);
  EXPECT_EQ(card->batterPosition, LF);
  EXPECT_TRUE(card->IsIncludeToRoster(2));
  EXPECT_FALSE(card->IsIncludeToRoster(1));
}

TEST(Roster, TheStartingPitcherBatsWithoutADesignatedHitter) {
  Roster roster(1);
  auto starter = TestCards::Card(TestCards::kStarter);
  roster.ApplyLineup(2, SP, starter, false);
  roster.ApplyLineup(8, DH, nullptr, false);

  roster.GetLineupPitchers();
  EXPECT_EQ(roster.GetLineupBatters(2), CardList{starter});
  EXPECT_EQ(starter->batterIndex, 8);
  EXPECT_EQ(starter->pitcherIndex, 2);
  for (int nobody : {-1, 0, 5}) EXPECT_TRUE(roster.GetLineupBatters(nobody).empty());
}

TEST(TeamAbility, ABadgeComesOffWhenTheLineupNoLongerMeetsItsCondition) {
  LoadTables();
  TableText badges(TeamAbilityTBL::Inst(),
                   "7002,0,4,300,1,-,1,0,0,0,2,301,1,0,0,0,0,0,0,0,0,0\n"
                   "8001,0,5,300,1,-,0,5,0,0,2,301,1,0,0,0,0,0,0,0,0,0");
  auto roster = MakePtr<Roster>(1);
  roster->ApplyLineup(0, C, TestCards::Card(TestCards::kCatcher, 5), true);
  roster->ApplyLineup(0, SP, TestCards::Card(TestCards::kStarter, 5), true);
  roster->ApplyTeamAbility(std::array{1001, 0, 0, 7002, 8001});
  EXPECT_FALSE(TeamAbility::Utility::SyncTeamAbilityDeck(roster, nullptr));

  roster->ApplyLineup(0, SP, TestCards::Card(TestCards::kStarter + 1000, 5), true);
  EXPECT_TRUE(TeamAbility::Utility::SyncTeamAbilityDeck(nullptr, roster));
  EXPECT_THAT(roster->teamAbilityIDs, testing::ElementsAre(1001, 0, 0, 0, 8001));
}

TEST(Staff, StatsFollowThePlayStyleAndContactIsEqualAgainstBothHands) {
  LoadTables();
  auto staff = StaffBase::BuildCard(7, 1);
  TableText stats(StaffStatTBL::Inst(),
                  Format("{0},{1},2,1,2,3,4,5,6,7,8,9,10,11,12,13", ToInt(staff->staffPosition()), staff->grade()));
  staff->SetPlayStyle(2);
  staff->SetPlayStyle(5);
  staff->InitStat();
  staff->AddStat(PlayerAddStat::B_RContact, 12);
  staff->AddStat(PlayerAddStat::Max, 9);
  EXPECT_THAT(staff->addStatus, testing::ElementsAre(1, 2, 3, 4, 5, 6, 7, 20, 20, 9, 10, 11, 12, 13));
}
