#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/staff/StaffTBL.h"
#include "cards/widgets/CardUI.h"
#include "engine/ui/Button.h"
#include "net/Packet.h"
#include "standin/match/MatchTeam.h"
#include "team/growth/training/PlayerTrainingPassDownUI.h"
#include "team/growth/training/PlayerTrainingUI.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "tests/support/Cards.h"
#include "tests/support/GrowthRoad.h"
#include "tests/support/Tables.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

namespace {

using Manage::Utility::GetString;

/// A card is trained once in each phase, and gets a random grade: the better the grade, the more the card's stats gain.
/// A repeated training goes on, run after run, until it reaches the grade that the user wants.
class Training : public GrowthRoad {
 protected:
  using enum TrainingGrade;
  /// A roll that gives a good grade.
  static constexpr int kFair = 30'000'000;
  static constexpr float kRunSeconds = 2.1f;

  ~Training() override {
    using namespace Net::EVENT_INFO;
    trainingPointEvtRate = trainingResetEvtRate = trainingPerfectEvtRate = 0;
  }

  static int points() { return UserBase::Inst().trainingPoint.Get(); }
  Ref<PlayerTrainingPassDownUI> passDown() { return hub()->uiPlayerPassDown; }

  int GiveTrainedCard(int playerID, const std::vector<int>& phases, TrainingGrade grade) {
    StandIn::Card& card = peers.user.cards[GiveCard(playerID, 10)];
    StatValues gains{};
    At(gains, PlayerAddStat::B_Power) = 2;
    for (int phase : phases) card.training.push_back({phase, ToInt(grade), gains});
    return card.uniqueID;
  }
  void OpenOn(int uniqueID) {
    OpenHub();
    Choose("menuCategory", 2);
    Tap("toggle_Training");
    TapCard(uniqueID);
  }
  void TapPhase(int number, const std::string& panel = "uiTrainingPhase") {
    Tap(Format("{0}/phaseInfo.{1}", panel, number - 1));
  }
  void Train(int runs, TrainingGrade goal = TrainingGrade::Perfect) {
    Tap("button_Training");
    Tap(Format("trainingGoalUI/option.{0}", ToInt(goal)));
    Tap(Format("trainingCountUI/option.{0}", runs));
    Tap("RepeatTrainingPopupUI/Btn_Ok");
  }
  /// Waits for the end of a repeated training, and returns the text that says why it ended.
  std::string WatchSeries() {
    Until([&] { return driver.IsShown("go_NextBlock"); }, "the end of the series");
    return driver.TextOf("label_StopResultDesc");
  }
  void SeeResult() {
    Tap("go_NextBlock");
    driver.Wait(1.5f);
  }
  void Close() {
    SeeResult();
    Tap("EffectTrainingResult/Btn_Ok");
  }
  void Pass() {
    Tap("btn_PassDown");
    Tap("TrainingPassDownPopUI/Btn_Ok");
    Until([&] { return !driver.IsShown("go_Block"); }, "the end of the move");
  }
};

TEST_F(Training, ARunAddsWhatTheTabPromises) {
  for (auto event : {"TrainingPoint 29", "TrainingReset 30"}) peers.Command(Format("event {0}", event));
  int target = GiveCard(TestCards::kLegendBatter, 3);
  LoadTables();
  peers.user.staff[peers.user.staffLineups[0][2]].staffID =
      StaffTBL::FindRow([](const StaffData& row) {
        return row.teamNo == 1 && row.teamEffectType == Staff::TeamEffectType::TrainingBatter;
      })->staffID;
  OpenOn(target);
  EXPECT_TRUE(driver.IsShown("teamEffectGroup"));
  int power = Card(target)->GetStat(PlayerAddStat::B_Power), pointsBefore = points(), cashBefore = cash();
  TapPhase(4);
  SavePictures("TrainingClosed");
  EXPECT_ANY_THROW(Tap("button_Training")) << "phase 4 opens at +4";
  TapPhase(3);
  SavePictures("TrainingTarget");
  EXPECT_EQ(driver.TextOf("trainingCost/label_Cost"), "213");
  EXPECT_EQ(driver.TextOf("gradeInfo.1/label_Stats.0"), "Power +1");

  peers.nextRolls = {kFair};
  Train(1);
  driver.Wait(0.4f);
  SavePictures("TrainingRun");
  EXPECT_FALSE(driver.IsShown("go_AutoUI"));
  EXPECT_EQ(WatchSeries(), GetString(925769));
  Tap("go_NextBlock");
  driver.Back();
  driver.Wait(1.5f);
  SavePictures("TrainingResult");
  EXPECT_EQ(Card(target)->GetStat(PlayerAddStat::B_Power), power + 1);
  EXPECT_EQ(points(), pointsBefore - 213);
  EXPECT_EQ(cash(), cashBefore);

  Tap("EffectTrainingResult/button_Reset");
  SavePictures("TrainingReset");
  EXPECT_EQ(driver.TextOf("TrainingResetPopupUI/label_Cost"), "14");
  Tap("TrainingResetPopupUI/Btn_Ok");
  EXPECT_EQ(Card(target)->GetStat(PlayerAddStat::B_Power), power);
  EXPECT_EQ(cash(), cashBefore - 14);
  EXPECT_TRUE(driver.IsShown("button_Training"));
  ExpectSameAfterRestart();
}

TEST_F(Training, WithTooFewPointsTheTabSaysHowToEarnThem) {
  int target = GiveCard(TestCards::kStarter, 3);
  peers.user.trainingPoints = 0;
  OpenOn(target);
  SavePictures("TrainingWithoutPoints");
  EXPECT_TRUE(driver.Sees(GetString(821106)));
  TapPhase(4);
  EXPECT_FALSE(driver.Sees(GetString(821106))) << "points would not open it";
}

TEST_F(Training, ARepeatEndsAtOrBeyondItsGoal) {
  peers.Command("event TrainingPerfect 50");
  int target = GiveCard(TestCards::kStarter, 10);
  OpenOn(target);
  int pointsBefore = points(), cashBefore = cash();
  Tap("button_Training");
  Tap("trainingCountUI/option.5");
  SavePictures("TrainingRepeat");
  EXPECT_EQ(driver.TextOf("pointCost/label_Cost"), "500");
  EXPECT_EQ(driver.TextOf("RepeatTrainingPopupUI/resetCost/label_Cost"), "40");
  UserBase::Inst().Cash_Change(39);
  Tap("RepeatTrainingPopupUI/Btn_Ok");
  EXPECT_TRUE(Toasted(925772));
  UserBase::Inst().Cash_Change(cashBefore);
  driver.Back();

  peers.nextRolls = {kUnlucky, kFair, kLucky};
  Train(5, TrainingGrade::Greate);
  driver.Wait(kRunSeconds + 1.4f);
  SavePictures("TrainingSecondRun");
  EXPECT_EQ(WatchSeries(), GetString(925768));
  driver.Wait(0.7f);
  SavePictures("TrainingGoal");
  SeeResult();
  EXPECT_FALSE(driver.IsShown("EffectTrainingResult/button_Reset"));
  EXPECT_EQ(Card(target)->training.GetGrade(TrainingPhase::Phase_1), TrainingGrade::Perfect);
  EXPECT_EQ(points(), pointsBefore - 300);
  EXPECT_EQ(cash(), cashBefore - 20);
  ExpectSameAfterRestart();
}

TEST_F(Training, EveryInterruptionEndsTheRepeat) {
  OpenOn(GiveCard(TestCards::kShortstop, 10));
  auto begin = [&](int phase) {
    peers.nextRolls = {kUnlucky, kUnlucky, kUnlucky};
    TapPhase(phase);
    Train(3);
    return peers.user.trainingPoints;
  };
  auto expectEnd = [&](int pointsLeft) {
    EXPECT_EQ(WatchSeries(), GetString(925770));
    driver.Wait(kRunSeconds);
    EXPECT_EQ(peers.user.trainingPoints, pointsLeft);
    Close();
    EXPECT_FALSE(driver.IsShown("EffectTrainingResult"));
  };

  int left = begin(1);
  Tap("Btn_Stop");
  expectEnd(left);

  left = begin(4);
  Until([] { return Packet::IsLock(PROTOCOL_TYPE::R_TEAMCARD_TRAINING); }, "the second request");
  driver.Get<Button>("Btn_Stop")->onClick.Raise(*driver.Find("Btn_Stop"));
  expectEnd(left - 400);

  left = begin(2);
  peers.user.cash = 0;
  UntilMessageBox();
  AnswerBox();
  expectEnd(left);

  peers.user.cash = 100;
  left = begin(3);
  peers.game.faults.mishap = {StandIn::Faults::Mishap::Kind::Cut, 0};
  UntilMessageBox();
  AnswerBox();
  TouchToStart();
  UntilScene(SceneType::MainMenuScene);
  EXPECT_EQ(peers.user.trainingPoints, left - 300);
  EXPECT_EQ(UserBase::Inst().trainingPoint.Get(), left - 300);
}

TEST_F(Training, TrainingCountsInAMatchAndAfterARestart) {
  peers.user.trainingPoints = 20'000;
  int target = GiveTrainedCard(TestCards::kLegendBatter, {1, 2, 3, 4, 5}, TrainingGrade::Perfect);
  OpenOn(target);
  for (int phase = 6; phase <= 10; ++phase) {
    TapPhase(phase);
    Train(3, TrainingGrade::Greate);
    WatchSeries();
    Close();
  }
  SavePictures("TrainingDone");
  TapPhase(1);
  Tap("button_Reset");
  Tap("TrainingResetPopupUI/Btn_Ok");

  EXPECT_GT(Card(target)->specialBonusStatus().Get(PlayerAddStat::B_Eye), 0);
  auto inMatch = StandIn::MatchPlayer::OfCard(peers.user, peers.user.cards[target]);
  Ptr<PlayerBase> untrained = CardUI::GetPlayerBase(TestCards::kLegendBatter, 10, 0);
  for (int index = ToInt(PlayerAddStat::B_LContact); index < kStatCount; ++index) {
    PlayerAddStat stat{index};
    EXPECT_EQ(At(inMatch.addedStats, stat), Card(target)->GetStat(stat) - untrained->GetStat(stat)) << index;
  }
  ExpectSameAfterRestart();
}

TEST_F(Training, TrainedPhasesArePassedToOtherCardsForTicketsThenForDiamonds) {
  int source = GiveTrainedCard(TestCards::kCatcher, {3, 9}, TrainingGrade::Greate);
  int low = GiveCard(TestCards::kShortstop, 4), high = GiveCard(TestCards::kShortstop, 9);
  int pitcher = GiveCard(TestCards::kStarter, 10);
  for (auto& [id, stack] : peers.user.items) {
    if (stack.itemID == 255) stack.count = 2;
  }
  OpenOn(source);
  int64_t cashBefore = cash();
  Tap("button_PassDown");
  SavePictures("PassDownStart");
  TapPhase(2, "uiFromTrainingPhase");
  EXPECT_EQ(passDown()->selectedPhase, TrainingPhase::None);
  TapPhase(3, "uiFromTrainingPhase");
  Choose("menuCategory", 2);
  SavePictures("PassDownList");
  for (int unfit : {source, pitcher})
    EXPECT_FALSE(Contains(driver.Get<GrowthCardList>("uiToPlayerList")->cards(), Card(unfit)));
  TapCard(low);
  SavePictures("PassDownReceiver");
  Pass();
  EXPECT_TRUE(Toasted(925689));
  EXPECT_EQ(Card(low)->training.GetGrade(TrainingPhase::Phase_3), TrainingGrade::Greate);
  EXPECT_EQ(cash(), cashBefore);
  EXPECT_EQ(passDown()->selectedPhase, TrainingPhase::Phase_9);

  TapCard(high);
  Tap("btn_PassDown");
  SavePictures("PassDownPopup");
  EXPECT_EQ(driver.TextOf("TrainingPassDownPopUI/label_Stats.0"), "Power +2");
  EXPECT_EQ(driver.TextOf("TrainingPassDownPopUI/label_Cost"), "180");
  driver.Back();
  Pass();
  EXPECT_TRUE(Toasted(925690));
  EXPECT_EQ(cash(), cashBefore - 180);
  EXPECT_EQ(Card(source)->GetCount_Training(), 0);
  EXPECT_EQ(AppScene::Inst().subSceneType, ToInt(TeamManageSubSceneType::PlayerTraining));
  ExpectSameAfterRestart();
}

TEST_F(Training, ARefusedOrAbandonedTransferOfTrainingBlocksNothing) {
  int source = GiveTrainedCard(TestCards::kCatcher, {1, 2}, TrainingGrade::Good),
      receiver = GiveCard(TestCards::kShortstop, 2);
  OpenOn(source);
  Tap("button_PassDown");
  TapPhase(2, "uiFromTrainingPhase");
  Choose("menuCategory", 2);
  TapCard(receiver);
  peers.user.cards[receiver].enchant = 1;
  Pass();
  EXPECT_TRUE(Toasted(933110));
  peers.user.cards[receiver].enchant = 2;
  Tap("btn_PassDown");
  Tap("TrainingPassDownPopUI/Btn_Ok");
  ASSERT_TRUE(driver.IsShown("go_Block"));
  driver.Back();
  Tap("button_PassDown");
  TapPhase(1, "uiFromTrainingPhase");
  EXPECT_EQ(passDown()->selectedPhase, TrainingPhase::Phase_1);
  ExpectSameAfterRestart();
}

TEST_F(Training, OpensOnTheRosterOfTheCardChosenForEnchanting) {
  OpenHub();
  auto category = [&] { return driver.Get<GrowthCardList>("uiPlayerList")->category(); };
  Choose("menuCategory", 0);
  TapCard(driver.Get<GrowthCardList>("uiPlayerList")->cards().back()->uniqueID);
  Tap("btn_Select");
  Tap("toggle_Training");
  EXPECT_EQ(category(), GrowthTab::Category::RosterA);
}

}  // namespace
