/*
 * Checks how the card manager builds, removes and filters the cards a user owns, and how a recipe
 * slot looks for a fitting one among them. The fixture loads four table players and builds a card
 * for each, plus two user-created ones. The tests then change a few cards and compare the ids that
 * each query returns. Manager and rosters are shared objects, so both are emptied after each test.
 */
#include "cards/recipes/PlayerMaterial.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffBase.h"
#include "tests/cards/CardTest.h"

namespace {

using testing::ElementsAre;

// Column 12 decides the role: cards 11 and 13 are batters, 12 and 14 pitchers. Cards 91 and 92 are
// user-created, a batter and a closer.
class CardManagerTest : public testing::Test {
 protected:
  // Players 1 and 2 are two versions of the same person. Cards of player 4's kind cannot be sold on the market.
  TableText players{PlayerTBL::Inst(), PlayerLine(1, {{1, "50,1"}, {5, "3"}, {12, "0"}, {18, "70,70,70,70,70,70,70"}}) +
                                           PlayerLine(2, {{1, "50,1"}, {12, "10"}}) +
                                           PlayerLine(3, {{1, "51,1"}, {12, "13"}}) +
                                           PlayerLine(4, {{1, "52,28"}, {12, "1"}})};
  CardManager& manager = CardManager::Inst();

  void SetUp() override {
    manager.Initialize(100);
    manager.BuildCard_MyPlayer(91, 0, 0);
    manager.BuildCard_MyPlayer(92, 0, 0)->playerData().mainPosition = PlayerPosition::CP;
    for (int player = 1; player <= 4; ++player) manager.BuildCard(10 + player, player, 1, 0);
  }
  // This runs before the fixture's members are destroyed, so the cards are gone before the table
  // text they were built from.
  void TearDown() override {
    manager.Destroy();
    RosterManager::Inst().Destroy();
  }
};

TEST_F(CardManagerTest, AnUnknownPlayerIsLoggedAndLeftOut) {
  Log::Capture log;
  EXPECT_FALSE(manager.BuildCard(20, 999, 2, 1));
  EXPECT_TRUE(log.Has("[CARD] build is failed! (20,999,2,1)"));
  // The user-created cards were built first but are listed after the ordinary ones. The failed
  // build adds nothing.
  EXPECT_THAT(IdsOf(manager.GetPlayers()), ElementsAre(11, 12, 13, 14, 91, 92));
}

TEST_F(CardManagerTest, OnlyTheFirstCardWithAnIdIsRemoved) {
  // The id 11 now belongs to two cards. The one built first is removed, and the other stays at the
  // end of the ordinary cards.
  manager.BuildCard(11, 4, 1, 0);
  EXPECT_EQ(manager.RemoveCard(11)->playerID(), 1);
  EXPECT_TRUE(manager.RemoveCard(91)->isMyPlayer);
  EXPECT_FALSE(manager.RemoveCard(91));
  EXPECT_THAT(IdsOf(manager.GetPlayers()), ElementsAre(12, 13, 14, 11, 92));
}

TEST_F(CardManagerTest, QueriesFilterByRoleContractRosterAndMarket) {
  // Card 11 has no contracts left, which bars it from the usable batters but not from the
  // automatic lineup. The true flag on card 13 bars it from both.
  manager.FindCard(11)->SetRemainRecharter(0);
  manager.FindCard(13)->recharter = {0, true};
  manager.FindCard(12)->OnActiveRoster(1);
  manager.FindCard(92)->OnActiveRoster(2);
  EXPECT_THAT(IdsOf(manager.GetBatters()), ElementsAre(11, 13, 91));
  EXPECT_THAT(IdsOf(manager.GetUsableBatters()), ElementsAre(91));
  EXPECT_THAT(IdsOf(manager.GetUsableAutoOptimazerBatters()), ElementsAre(11, 91));
  EXPECT_THAT(IdsOf(manager.GetRosterPlayers()), ElementsAre(12, 92));
  EXPECT_THAT(IdsOf(manager.GetNonRosterPitchers()), ElementsAre(14));
  // With a roster number, only that roster's members are left out, so card 92 from roster 2 is
  // offered to roster 1.
  EXPECT_THAT(IdsOf(manager.GetNonRosterPitchers(1)), ElementsAre(14, 92));
  manager.FindCard(13)->Set_Awakening(true);
  // Cards 12 and 92 are in rosters, 13 is awakened and 14 is of an unsellable kind. The
  // user-created 91 is not offered either. Card 11 is listed though its contracts are used up.
  EXPECT_THAT(IdsOf(manager.GetUnAuctionPlayers()), ElementsAre(11));
}

/// One man can have several cards: as a pitcher, as a batter and as a coach.
TEST_F(CardManagerTest, NobodyWhoPitchesOrCoachesInTheRosterIsOfferedAsABatter) {
  TableText staff(StaffTBL::Inst(), "51,1,1" + Cells(14, 1));
  auto roster = RosterManager::Inst().BuildRoster(1);
  manager.FindCard(12)->OnActiveRoster(1);
  manager.FindCard(92)->OnActiveRoster(1);
  // Card 11 is the same person as the pitcher 12, so it drops out. The user-created pitcher 92
  // doesn't rule out 91.
  EXPECT_THAT(IdsOf(manager.GetUsableAutoOptimazerBatters(1)), ElementsAre(13, 91));
  roster->ApplyStaffLineup(0, StaffBase::BuildCard(1, 1));
  // The coach is person 51, like card 13. The rule looks at one roster only, so roster 2 below
  // still gets all three batters.
  EXPECT_THAT(IdsOf(manager.GetUsableAutoOptimazerBatters(1)), ElementsAre(91));
  EXPECT_THAT(IdsOf(manager.GetUsableAutoOptimazerBatters(2)), ElementsAre(11, 13, 91));
}

TEST_F(CardManagerTest, ASlotOfARecipeCanBeFilledWhenAnOwnedCardFits) {
  using Data = PlayerMaterialData;
  using State = PlayerMaterial::RegisterState;
  // A value of -1 makes no demand. A slot without demands accepts no card, as the first case
  // shows.
  const Data nothing{-1, -1, -1, false, -1, -1, -1, -1, -1, -1, false};
  manager.FindCard(11)->SetEnchant(7);
  // Read after the enchant is set, so the two cases built on it hold whatever that enchant adds.
  int overall = manager.FindCard(11)->overall();
  const std::pair<std::function<void(Data&)>, bool> cases[] = {
      {[](Data&) {}, false},
      {[](Data& d) { d.playerID = 1, d.fixEnchant = 7; }, true},
      {[](Data& d) { d.playerID = 2, d.fixEnchant = 7; }, false},
      {[](Data& d) { d.playerID = 1, d.fixEnchant = 5, d.fixRank = 1; }, false},
      {[](Data& d) { d.playerID = 1, d.fixEnchant = 5, d.fixIsAwakening = true; }, false},
      {[](Data& d) { d.position = 200; }, true},
      {[](Data& d) { d.position = 100, d.kind = 28; }, false},
      {[](Data& d) { d.position = 1, d.kind = 28; }, true},
      {[&](Data& d) { d.team = 3, d.overall = overall; }, true},
      {[&](Data& d) { d.overall = overall + 1; }, false},
      {[](Data& d) { d.enchant = 1, d.isAwakening = true; }, false},
  };
  for (const auto& c : cases) {
    PlayerMaterial slot(nothing);
    c.first(slot.data);
    EXPECT_EQ(slot.registerState(), c.second ? State::Possible : State::Default) << slot.ToString();
    // A registered id makes the slot complete at once, even for demands that no card meets and
    // though no owned card has the id 5.
    slot.registerPlayerID = 5;
    EXPECT_EQ(slot.registerState(), State::Complete);
  }
}

}  // namespace
