#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "net/IProtocol.h"
#include "net/Request.h"
#include "team/badges/WornBadges.h"
#include "team/roster/DeckCheck.h"
#include "team/roster/LineupBoxSetInfo.h"
#include "team/roster/LineupOptimizer.h"
#include "team/roster/ManagePlayerLimitTBL.h"
#include "team/roster/RosterMessages.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"

namespace {

using enum PlayerPosition;
using namespace TestCards;

CardList Squad(int first, int last) {
  CardList cards;
  for (int playerID = first; playerID <= last; ++playerID) cards.push_back(TestCards::Card(playerID));
  return cards;
}

TEST(Roster, ACardIsInTheRosterWhileAnyLineupHasIt) {
  Roster roster(1);
  auto card = TestCards::Card(kShortstop);
  roster.ApplyLineup(3, SS, card, true);
  roster.ApplyLineup(4, SS, card, false);
  roster.ApplyLineup(3, SS, nullptr, true);
  EXPECT_TRUE(card->IsIncludeToRoster(1));
  EXPECT_EQ(roster.SlotOf(LineupKind::WithoutDH, card->uniqueID).index, 4);
  EXPECT_EQ(card->batterIndex, -1);

  roster.AdjustLineup(0, card);
  EXPECT_TRUE(roster.CardsOf(LineupKind::WithDH).empty());
  roster.ClearLineup();
  EXPECT_FALSE(card->IsIncludeToRoster(1));
}

TEST(LineupOptimizer, FieldsEachPersonOnceAtHisPositionWithinTheLimits) {
  CardList cards = FillCardManager(1000);
  TableText limits(ManagePlayerLimitTBL::Inst(), "7,2,1\n28,0,0");
  for (bool isWithDH : {true, false}) {
    auto team = LineupOptimizer::AllOptimize(cards, isWithDH);
    ASSERT_EQ(Count(team), isWithDH ? 25 : 26);
    EXPECT_EQ(bool(team[8].playerBase), isWithDH);
    std::set<int> people;
    std::map<std::pair<int, bool>, int> ofKind;
    for (const OptimizerData& slot : team) {
      if (!slot.playerBase) continue;
      EXPECT_TRUE(people.insert(slot.playerBase->playerNO()).second);
      EXPECT_TRUE(slot.position == DH || slot.isBench() || slot.position == slot.playerBase->mainPosition());
      ++ofKind[{slot.playerBase->cardKind(), slot.playerBase->isPitcher()}];
    }
    EXPECT_EQ((ofKind[{7, false}]), 2);
    EXPECT_EQ((ofKind[{7, true}]), 1);
    EXPECT_LE((ofKind[{28, false}]), 1);
  }
  CardManager::Inst().Destroy();
}

TEST(LineupOptimizer, UserCreatedBattersBatWithAndWithoutADesignatedHitter) {
  CardList cards = Squad(kCatcher, kCatcher + 13);
  for (int uniqueID : {901, 902}) {
    Ptr<MyPlayerBase> own = PlayerFactory::BuildNewCard_MyPlayer(uniqueID);
    own->playerData().mainPosition = DH;
    for (PlayerAddStat stat : {PlayerAddStat::B_Power, PlayerAddStat::B_Speed, PlayerAddStat::B_Throw})
      own->playerBase->baseStatus().Set(stat, 250);
    cards.push_back(own->playerBase);
  }
  auto team = [&](bool isWithDH) {
    std::set<int> uniqueIDs;
    for (const OptimizerData& slot : LineupOptimizer::BatterOptimize(cards, isWithDH))
      uniqueIDs.insert(slot.playerBase ? slot.playerBase->uniqueID : 0);
    uniqueIDs.erase(0);
    return uniqueIDs;
  };
  EXPECT_EQ(team(true), team(false)) << "only such a proposal can be saved";
  EXPECT_TRUE(team(true).contains(901) && team(true).contains(902));
}

TEST(LineupOptimizer, TheSluggerBatsFourth) {
  auto order = LineupOptimizer::BatterOptimize(Squad(kCatcher, kCatcher + 13), true);
  ASSERT_EQ(Count(order), 14);
  auto slugging = [](const OptimizerData& slot) {
    return 2 * slot.playerBase->GetStat(PlayerAddStat::B_Power) + slot.playerBase->GetContactStat();
  };
  for (int turn = 0; turn < 9; ++turn) EXPECT_LE(slugging(order[turn]), slugging(order[3]));

  EXPECT_TRUE(LineupOptimizer::BatterOptimize(Squad(kCatcher, kCatcher + 12), true).empty());
  EXPECT_EQ(Count(LineupOptimizer::PitcherOptimize(Squad(kStarter, kStarter + 9))), 10);
}

TEST(DeckCheck, OnlyAPlayerOfAnotherClubBreaksATeamBadge) {
  LoadTables();
  TableText badges(TeamAbilityTBL::Inst(), "7002,0,4,300,1,-,1,0,0,0,2,301,1,0,0,0,0,0,0,0,0,0");
  Roster roster(1);
  auto catcher = TestCards::Card(kCatcher);
  roster.ApplyLineup(0, C, catcher, true);
  roster.ApplyLineup(0, SP, TestCards::Card(kStarter), true);
  roster.ApplyTeamAbility(4, 7002);
  for (auto [entering, broken] : {std::pair{kShortstop, 0}, {kShortstop + 1000, 1}, {kMonster + 1000, 0}}) {
    EXPECT_EQ(Count(TeamManage::Utility::GetLineupDeckCheck(roster, catcher, TestCards::Card(entering))), broken)
        << entering;
  }
}

using RosterAnswers = GameTest;

TEST_F(RosterAnswers, AnAnswerThatNamesAMissingCardOrSlotChangesNothing) {
  Wire wire;
  CardList cards = FillCardManager(2);
  RosterManager::Inst().Initialize();
  Ptr<Roster> roster = RosterManager::Inst().BuildRoster(1);
  roster->ApplyLineup(0, C, cards[0], true);
  roster->ApplyLineup(1, SS, cards[1], true);
  auto swap = [](uint8_t rosterNo, int card, uint8_t slot) {
    auto in = Body(uint8_t{0}, rosterNo, card, uint8_t(C), slot, 2, uint8_t(SS), uint8_t{0}, true);
    return Net::GProtocol::OnRecv_A_TEAMCARD_SWAPLINEUP(in).isOK();
  };
  EXPECT_FALSE(swap(2, 1, 1) || swap(1, 99, 1) || swap(1, 0, 1) || swap(1, 1, 14));
  EXPECT_EQ(roster->CardsOf(LineupKind::WithDH), cards);
  EXPECT_TRUE(swap(1, 1, 1));
  EXPECT_EQ(roster->CardsOf(LineupKind::WithDH), (CardList{cards[1], cards[0]}));
  RosterManager::Inst().Destroy();
}

TEST_F(RosterAnswers, BadgesGivenUpForARefusedExchangeComeBack) {
  using enum PROTOCOL_TYPE;
  Wire wire;
  TableText table(TeamAbilityTBL::Inst(), "7002,0,4,300,1,-,1,0,0,0,2,301,1,0,0,0,0,0,0,0,0,0");
  auto roster = MakePtr<Roster>(1);
  roster->ApplyTeamAbility(std::array{1001, 0, 0, 7002, 0});
  WornBadges& badges = WornBadges::Inst();
  badges.GiveUp(roster, {TeamAbilityTBL::Find(7002)});
  EXPECT_EQ(wire.TakeBytes(R_TEAM_ABILITY_REGIST), BodyBytes(uint8_t{1}, 1001, 0, 0, 0, 0));

  Net::Answered(R_TEAM_ABILITY_REGIST);
  wire.net.CallBackRecv(IProtocol::betweenScenes);
  wire.Receive(A_TEAMCARD_SWAPINVEN, uint8_t{1});
  EXPECT_EQ(wire.TakeBytes(R_TEAM_ABILITY_REGIST), BodyBytes(uint8_t{1}, 1001, 0, 0, 7002, 0));
}

using LineupBox = GameTest;

TEST_F(LineupBox, TheDesignatedHitterRuleIsRememberedForEachOfTheUsersRosters) {
  using enum LineupView::ContentsType;
  LineupBoxSetInfo season(Season, true, {}), auction(Auction, false, {});
  auction.SetDHType(false);
  LineupBoxSetInfo stranger(UserView, true, {});
  EXPECT_FALSE(season.isDH());
  season.SetRosterNo(2);
  EXPECT_TRUE(season.isDH());
  EXPECT_EQ(auction.rosterNo(), 1);
}

}  // namespace
