#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/growth/UpgradeUtility.h"
#include "engine/ui/Button.h"
#include "standin/match/MatchTeam.h"
#include "team/growth/potential/PlayerPotentialUI.h"
#include "team/growth/potential/slots/EffectSlot.h"
#include "team/growth/potential/slots/PotentialAddStatUI.h"
#include "tests/support/Cards.h"
#include "tests/support/GrowthRoad.h"
#include "user/EVENT_INFO.h"

namespace {

using Steps = StandIn::Card::Potential;
using TeamManage::Upgrade::Utility::OwnedAmount;

constexpr int kCash = 2, kElixir = 260, kRedrawTicket = 261, kSlotTicket = 262;
constexpr auto kPowerRow = "GrowUpUI/addStatUIs.2";

/// An awakened card can open its potential: a random grade, and with it a number of steps in each stat. For elixirs,
/// the steps of a stat grow one after the other; if one fails, all that have grown in this stat are lost. A change
/// draws the grade and the steps anew, a redraw only the steps. The game can repeat changes or growth until they reach
/// a goal.
class Potential : public GrowthRoad {
 protected:
  using enum PotentialGrade;
  static constexpr auto kPower = PlayerAddStat::B_Power;

  Potential() { held().isAwakened = true; }
  ~Potential() override { Net::EVENT_INFO::potentialGrowUpDisRate = 0; }

  StandIn::Card& held() { return peers.user.cards.at(id); }
  Ptr<PlayerBase> card() { return CardManager::Inst().FindCard(id); }
  int grown() { return card()->Get_PotentialAddStat(kPower)->grownSum(); }
  bool IsEnabled(const std::string& button) { return driver.Get<Button>(button)->enabled(); }

  void Deal(PotentialGrade grade, Steps power) {
    held().potentialGrade = ToInt(grade);
    for (PlayerAddStat stat : TeamManage::Upgrade::Utility::RoleStats(false))
      held().potential[ToInt(stat)] = {.open = 3};
    held().potential[ToInt(kPower)] = power;
  }
  void SetStock(int itemID, int count) {
    std::erase_if(peers.user.items, [&](const auto& entry) { return entry.second.itemID == itemID; });
    peers.user.Give(itemID, count);
  }
  void OpenTab() {
    OpenHub();
    Tap("toggle_Potential");
    Choose("menuCategory", 2);
    TapCard(id);
  }
  void OpenPower() {
    OpenTab();
    Tap("btn_GrowUp");
    Tap(kPowerRow);
  }
  void Change(PotentialGrade goal, int tries) {
    Tap("btn_OpenOrChange");
    Tap(Format("lstGrade/option.{0}", ToInt(goal)));
    Tap(Format("lstCount/option.{0}", tries));
    SavePictures("PotentialChangeBox");
    Tap("uiGradeChangeBox/Btn_Ok");
  }
  void Repeat(int goal) {
    Tap("btn_RepeatGrowUp");
    Tap(Format("stepUIs.{0}", goal - 1));
    SavePictures("PotentialRepeatBox");
    Tap("btn_OK");
  }
  void ExpectBarsFree() {
    if (driver.IsShown("GrowUpUI")) driver.Back();
    Tap("MainTopUI/Btn_Back");
    EXPECT_FALSE(driver.IsShown("PlayerUpgradeSceneUI"));
  }

  int id = GiveCard(TestCards::kLegendBatter, 10, 3);
};

TEST_F(Potential, IsOpenedThenChangedUpToTheGoalAndDrawnAgain) {
  OpenTab();
  SavePictures("PotentialClosed");
  EXPECT_FALSE(IsEnabled("btn_GrowUp") || IsEnabled("btn_RePotential"));
  peers.nextRolls = {kLucky};
  Tap("btn_OpenOrChange");
  SavePictures("PotentialOpening");
  driver.Back();
  Settle();
  EXPECT_EQ(card()->potentialGrade(), C);
  EXPECT_EQ(card()->Get_PotentialGrowUpOpenCount(), 14);

  // A draw of grade C takes eight rolls: one for the grade and seven for its steps. The third draw is better than the
  // goal.
  peers.nextRolls.assign(2 * 8, kLucky);
  peers.nextRolls.push_back(96'000'000);
  int64_t cash = OwnedAmount(kCash);
  Change(S, 10);
  EXPECT_EQ(driver.TextOf("label_growCancel"), Manage::Utility::GetStringFormat(926646, 1, 10));
  Settle();
  EXPECT_EQ(card()->potentialGrade(), SS);
  EXPECT_EQ(OwnedAmount(kCash), cash - 3 * 20);
  driver.Wait(0.4f);
  SavePictures("PotentialDealt");

  Tap("btn_OpenOrChange");
  EXPECT_FALSE(IsEnabled("lstGrade/option.4"));
  Tap("lstCount/option.5");
  EXPECT_EQ(driver.TextOf("price/label_Cost"), "100");
  driver.Back();
  Tap("btn_RePotential");
  SavePictures("PotentialRedrawBox");
  Tap("TicketBoxUI/Btn_Ok");
  Settle();
  EXPECT_EQ(driver.TextOf("label_RePotentialCount"), "8");
  ExpectSameAfterRestart();
}

TEST_F(Potential, ChangesStopAfterTheChosenNumberOrAtATapOrForLackOfDiamonds) {
  Deal(SSS, {.open = 3, .extra = 1, .grown = 4});
  peers.user.cash = 20 + 20 + 45;
  OpenTab();
  peers.nextRolls.assign(4 * 8, kLucky);
  Change(SSS, 1);
  Settle();
  EXPECT_EQ(OwnedAmount(kCash), 65);
  EXPECT_EQ(card()->Get_PotentialGrownUpCountAll(), 0);

  Change(SSS, 20);
  driver.Tap("btn_GrowButton");
  EXPECT_TRUE(Toasted(926647));
  Settle();
  EXPECT_EQ(OwnedAmount(kCash), 45);

  Change(SSS, 20);
  Settle();
  EXPECT_TRUE(Toasted(926631));
  EXPECT_EQ(OwnedAmount(kCash), 5);
  ExpectBarsFree();
  ExpectSameAfterRestart();
}

TEST_F(Potential, AStepAddsTheShownGainAtTheShownPrice) {
  peers.Command("event PotentialGrowUp 20");
  Deal(A, {.open = 5, .grown = 4});
  int before = StandIn::MatchPlayer::OfCard(peers.user, held()).addedStats[ToInt(kPower)];
  OpenPower();
  int power = card()->GetStat(kPower);
  SavePictures("PotentialOffer");
  EXPECT_EQ(driver.TextOf("cost/label_Cost"), "17");
  EXPECT_EQ(driver.TextOf("label_SuccessRate"), "60%");
  EXPECT_TRUE(driver.TextOf("label_SuccessEffect").ends_with("+2"));

  peers.nextRolls = {59'999'999};
  Tap("GrowUpUI/btn_GrowUp");
  driver.Wait(0.2f);
  SavePictures("PotentialGrown");
  Settle();
  EXPECT_EQ(OwnedAmount(kElixir), 1500 - 17);
  EXPECT_EQ(card()->GetStat(kPower), power + 2);
  StandIn::MatchPlayer player = StandIn::MatchPlayer::OfCard(peers.user, held());
  EXPECT_EQ(player.addedStats[ToInt(kPower)], before + 2);
  EXPECT_EQ(player.potentialGrade, ToInt(A));
  EXPECT_FALSE(IsEnabled("GrowUpUI/btn_GrowUp"));
  ExpectBarsFree();
}

TEST_F(Potential, ExtraSlotsGrowLikeOthersAndOutlastARedraw) {
  using enum EffectSlot::State;
  Deal(A, {.open = 4, .extra = 1, .grown = 5});
  SetStock(kSlotTicket, 3);
  OpenPower();
  auto marks = [&] {
    std::vector<EffectSlot::State> states;
    for (const auto& slot : driver.Get<PotentialAddStatUI>(kPowerRow)->effectSlots) states.push_back(slot->state());
    return states;
  };
  EXPECT_EQ(marks(), (std::vector{Grown, Grown, Grown, Grown, ExtraGrown, ExtraOffered, Closed}));
  Tap("btn_ExSlot");
  SavePictures("PotentialSlotBox");
  Tap("TicketBoxUI/Btn_Ok");
  SavePictures("PotentialExpanded");
  EXPECT_EQ(marks()[5], ExtraOpen);
  EXPECT_FALSE(IsEnabled("btn_ExSlot"));

  Tap("btn_RepeatGrowUp");
  for (auto refused : {"stepUIs.4", "stepUIs.6"}) {
    Tap(refused);
    EXPECT_TRUE(Toasted(926638));
  }
  EXPECT_FALSE(IsEnabled("btn_OK"));
  driver.Back();
  peers.nextRolls = {kLucky};
  Repeat(6);
  Settle();
  EXPECT_TRUE(Toasted(926626));
  Tap(kPowerRow);
  EXPECT_TRUE(Toasted(926640));

  Tap("GrowUpUI/addStatUIs.0");
  Tap("btn_ExSlot");
  Tap("TicketBoxUI/Btn_Ok");
  EXPECT_TRUE(Toasted(926665));
  ExpectSameAfterRestart();

  OpenTab();
  Tap("btn_RePotential");
  Tap("TicketBoxUI/Btn_Ok");
  Settle();
  EXPECT_EQ(card()->Get_PotentialAddStat(kPower)->openEXSlot, 2);
  EXPECT_EQ(grown(), 0);
  EXPECT_EQ(OwnedAmount(kRedrawTicket), 10);
  ExpectSameAfterRestart();
}

TEST_F(Potential, ARepeatGoesOnAfterAFailureUntilTheElixirsRunOut) {
  Deal(A, {.open = 6, .grown = 2});
  SetStock(kElixir, 10 + 15 + 5 + 7 + 10 + 15 + 22 + 31);
  OpenPower();
  peers.nextRolls = {kLucky, kUnlucky, kLucky, kLucky, kLucky, kLucky, kLucky};
  Repeat(4);
  Until([&] { return grown() == 0; }, "the failure");
  driver.Wait(0.6f);
  SavePictures("PotentialFailure");
  Settle();
  EXPECT_TRUE(Toasted(926626));
  EXPECT_EQ(grown(), 4);

  Repeat(6);
  Settle();
  EXPECT_TRUE(Toasted(926627));
  AnswerBox(false);
  EXPECT_EQ(grown(), 5);
  EXPECT_EQ(OwnedAmount(kElixir), 31);
  Repeat(6);
  AnswerBox(false);
  ExpectBarsFree();
  ExpectSameAfterRestart();
}

TEST_F(Potential, AnInterruptedRepeatSpendsNothingMore) {
  Deal(A, {.open = 7});
  const std::map<std::string, std::function<void()>> ends{
      {"stop", [&] { driver.Tap("btn_StopRepeatGrowUp"); }},
      {"back key", [&] { driver.Back(); }},
      {"refusal", [&] { SetStock(kElixir, 0); }},
      {"connection lost between two steps", [&] { peers.Command("cut"); }}};
  for (const auto& [name, end] : ends) {
    SCOPED_TRACE(name);
    held().potential[ToInt(kPower)].grown = 0;
    SetStock(kElixir, 500);
    OpenPower();
    peers.nextRolls.assign(7, kLucky);
    Repeat(7);
    end();
    Until([&] { return !driver.IsShown("goEffectBlock"); }, "the repeat's end");
    if (HasMessageBox()) AnswerBox();
    UntilAnswered();
    EXPECT_EQ(Toasted(926617), name == "refusal");
    Frames(120);
    EXPECT_LE(held().potential[ToInt(kPower)].grown, 1);
    ExpectBarsFree();
  }

  // A lost answer leads to a new login.
  held().potential[ToInt(kPower)].grown = 0;
  OpenPower();
  peers.nextRolls.assign(7, kLucky);
  Repeat(7);
  peers.Command("cut 1");
  AnswerBox();
  TouchToStart();
  UntilScene(SceneType::MainMenuScene);
  EXPECT_LE(held().potential[ToInt(kPower)].grown, 2);
}

}  // namespace
