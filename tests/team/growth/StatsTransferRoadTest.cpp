#include "app/text/TextUtility.h"
#include "engine/ui/Button.h"
#include "standin/match/MatchTeam.h"
#include "team/growth/statstransfer/PlayerStatsTransferUI.h"
#include "team/growth/statstransfer/TransferRules.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "tests/support/Cards.h"
#include "tests/support/GrowthRoad.h"

namespace {

using TeamManage::Upgrade::Utility::OwnedAmount;
using TeamManage::Upgrade::Utility::RoleStats;

constexpr int kToken = 263;

class StatsTransferring : public GrowthRoad {
 protected:
  const CardList& listed() { return driver.Get<GrowthCardList>("uiPlayerList")->cards(); }

  int GiveAwakened(int playerID) {
    int id = GiveCard(playerID, 10, 3);
    peers.user.cards[id].isAwakened = true;
    return id;
  }
  void Target(int uniqueID) {
    OpenHub();
    Tap("toggle_Stat");
    Choose("menuCategory", 2);
    TapCard(uniqueID);
    SavePictures("TransferTarget");
    Tap("btn_Select");
  }
  void Transfer(const std::string& countToggle) {
    Tap("btn_StatsTransfer");
    Tap(countToggle);
    SavePictures("TransferBox");
    Tap("btn_OK");
  }
};

TEST_F(StatsTransferring, TheShownGainsCountInAMatch) {
  int target = GiveAwakened(TestCards::kReliever), resource = GiveCard(TestCards::kLegendPitcher, 1);
  auto before = StandIn::MatchPlayer::OfCard(peers.user, peers.user.cards[target]).addedStats;
  Dress(resource);
  Target(target);
  EXPECT_FALSE(Contains(listed(), Card(resource)));
  Tap("toggle_SameType");
  TapCard(resource);
  SavePictures("TransferPair");
  std::map<PlayerAddStat, std::pair<int, std::string>> shown;
  for (int row = 0; PlayerAddStat stat : RoleStats(true))
    shown[stat] = {Card(target)->GetStat(stat), driver.TextOf(Format("lstCompareUI.{0}/label_StatSum", row++))};

  Tap("btn_StatsTransfer");
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetString(929232)));
  driver.Back();
  Transfer("toggle_Three");
  EXPECT_EQ(OwnedAmount(kToken), 60 - 24);
  driver.Wait(1.2f);
  SavePictures("TransferIntro");
  driver.Back();
  driver.Wait(4);
  SavePictures("TransferResult");
  Tap("Eff_Transmission/Btn_Close");
  SavePictures("TransferAfter");

  StandIn::MatchPlayer player = StandIn::MatchPlayer::OfCard(peers.user, peers.user.cards[target]);
  int raised = 0;
  for (const auto& [stat, was] : shown) {
    int gain = Card(target)->GetStat(stat) - was.first;
    EXPECT_EQ(At(player.addedStats, stat) - At(before, stat), gain);
    if (gain == 0) continue;
    EXPECT_EQ(Format("+{0}", gain), was.second);
    ++raised;
  }
  EXPECT_EQ(raised, 3);
  EXPECT_TRUE(player.isStatTransfer);
  EXPECT_FALSE(Card(resource) || driver.Get<Button>("btn_StatsTransfer")->enabled());
  ExpectSameAfterRestart();
}

TEST_F(StatsTransferring, OnlyReservesWithABetterStatAreListed) {
  int target = GiveAwakened(TestCards::kCatcher), twin = GiveAwakened(TestCards::kCatcher);
  Target(target);
  for (int entry = 0; PlayerAddStat stat : RoleStats(false)) {
    Choose("menuSort", entry++);
    EXPECT_FALSE(Contains(listed(), Card(twin)));
    int best = std::numeric_limits<int>::max();
    for (const auto& card : listed()) {
      int value = TransferRules::CompareValue(*card, stat);
      EXPECT_TRUE(value <= std::exchange(best, value) && value > TransferRules::CompareValue(*Card(target), stat));
      EXPECT_TRUE(!card->IsIncludeToRoster() && !card->isPitcher() && card->cardKind() == Card(target)->cardKind());
    }
    const auto* spare = FindIf(listed(), [](const auto& card) { return !card->isLock; });
    if (!spare) continue;
    TapCard((*spare)->uniqueID);
    Transfer("toggle_Select");
    Tap("Btn_Skip");
    Tap("Eff_Transmission/Btn_Close");
  }
  EXPECT_LT(OwnedAmount(kToken), 60 - 3 * 3);
  ExpectSameAfterRestart();
}

TEST_F(StatsTransferring, NeverTakesALockedCardOrMoreThanTheUserHas) {
  int target = GiveAwakened(TestCards::kReliever), resource = GiveCard(TestCards::kLegendPitcher, 1);
  int locked = GiveCard(TestCards::kLegendPitcher, 1);
  peers.user.cards[locked].isLock = true;
  FindIf(peers.user.items, [](const auto& entry) { return entry.second.itemID == kToken; })->second.count = 13;
  Target(target);
  Tap("toggle_SameType");
  TapCard(locked);
  EXPECT_TRUE(Toasted(821204));
  TapCard(resource);
  Transfer("toggle_Three");
  EXPECT_TRUE(Toasted(880784));

  peers.user.cards[resource].isLock = true;
  Transfer("toggle_Two");
  EXPECT_TRUE(Toasted(880779));
  peers.user.cards[resource].isLock = false;
  Transfer("toggle_Two");
  EXPECT_EQ(OwnedAmount(kToken), 0);
  ExpectSameAfterRestart();
}

TEST_F(StatsTransferring, AnEmptyListSaysThatNoReserveIsBetter) {
  int target = GiveAwakened(TestCards::kReliever);
  KeepReserves({target});
  Target(target);
  ASSERT_TRUE(listed().empty());
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetString(880785)));
  EXPECT_FALSE(driver.Sees(Manage::Utility::GetString(880751)));
  Tap("obj_TargetCard");
  EXPECT_FALSE(listed().empty());
}

}  // namespace
