#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/links/TeamManageLinks.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TextInput.h"
#include "platform/fakes/FakeAds.h"
#include "platform/fakes/Fakes.h"
#include "team/growth/enchant/PlayerEnchantUI.h"
#include "team/growth/widgets/GrowthCardList.h"
#include "tests/support/Cards.h"
#include "tests/support/GrowthRoad.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"

namespace {

using TeamManage::Upgrade::Category;
using Type = TeamManageSubSceneType;

/// An enchant raises a card's level. The card is first charged with experience, for which other cards and items are
/// used up. The attempt then succeeds or fails by chance, and a trainer, an item, helps.
class Enchanting : public GrowthRoad {
 protected:
  ~Enchanting() override {
    using namespace Net::EVENT_INFO;
    enchantRestoreEvtRate = enchantTrainerEvtRate = enchantBaseEvtRate = enchantMaterialEvtRate = 0;
    enchantBonusTrainingPoint = enchantExpEvtRate = enchantAdditionalMaterialCount = 0;
  }

  Ref<PlayerEnchantUI> tab() { return hub()->uiPlayerEnchant; }
  Ref<GrowthCardList> list() { return driver.Get<GrowthCardList>("uiPlayerList"); }

  int GiveChargedCard(int enchant) {
    StandIn::Card& card = peers.user.cards[GiveCard(TestCards::kLegendBatter, enchant)];
    card.enchantExp = {card.price, card.price};
    return card.uniqueID;
  }
  void Target(int uniqueID) {
    Choose("menuCategory", 2);
    TapCard(uniqueID);
    Tap("btn_Select");
  }
  void Charge() {
    Tap("btn_ExpExchange");
    Tap("EnchantIntoExpBoxUI/Btn_Ok");
    driver.Wait(0.6f);
  }
  void Attempt(int roll) {
    peers.nextRolls = {roll};
    Tap("btn_Enchant");
    driver.Wait(5);
  }
};

TEST_F(Enchanting, ChargesWithCardsAndItemsAndSucceedsWithATrainer) {
  int target = GiveCard(TestCards::kShortstop, 5), twin = GiveCard(TestCards::kShortstop, 1);
  int locked = GiveCard(TestCards::kCatcher, 1);
  peers.user.cards[locked].isLock = true;
  OpenHub();
  SavePictures("EnchantEmpty");
  Choose("menuCategory", 2);
  TapCard(target);
  SavePictures("EnchantTarget");
  Tap("btn_Select");
  EXPECT_FALSE(Contains(list()->cards(), Card(target)));
  EXPECT_EQ(list()->cards().front()->playerID(), TestCards::kShortstop);

  TapCard(locked);
  EXPECT_TRUE(Toasted(925626));
  Tap("goTrainerSlot");
  EXPECT_TRUE(Toasted(925681));
  TapCard(twin);
  Tap("btn_UseItem");
  Tap("ExpItem/btn_Right");
  SavePictures("EnchantItems");
  Tap("UseEnchantExpBoxUI/Btn_Ok");
  SavePictures("EnchantMaterials");
  int64_t shownExp = tab()->materials().realTotalExp();
  EXPECT_EQ(driver.TextOf("totalRate"), "52");
  Tap("btn_ExpExchange");
  SavePictures("EnchantConfirm");
  Tap("EnchantIntoExpBoxUI/Btn_Ok");
  driver.Wait(0.6f);
  EXPECT_EQ(Card(target)->enchantCurExp, shownExp);
  EXPECT_FALSE(Card(twin));
  EXPECT_EQ(driver.TextOf("totalRate"), "52");

  Tap("btn_UseItem");
  auto rows = driver.Find("UseEnchantExpBoxUI/ExpItem")->parent()->children();
  driver.Type(rows[1]->GetInChildren<TextInput>(), "4");
  EXPECT_TRUE(Toasted(925304));
  Tap("UseEnchantExpBoxUI/Btn_Ok");
  Charge();
  Tap("goTrainerSlot");
  Tap("trainerSlotUI.4");
  SavePictures("EnchantTrainer");
  Tap("TrainerSelectPopupUI/Btn_Ok");
  EXPECT_EQ(driver.TextOf("totalRate"), "62");
  SavePictures("EnchantReady");

  // The highest roll that succeeds at the shown chance of 62 %.
  peers.nextRolls = {619'999'999};
  Tap("btn_Enchant");
  driver.Wait(1.2f);
  SavePictures("EnchantCharging");
  driver.Back();
  driver.Wait(0.6f);
  SavePictures("EnchantBurst");
  driver.Wait(3.2f);
  SavePictures("EnchantSuccess");
  EXPECT_EQ(Card(target)->playerEnchant, 6);
  EXPECT_EQ(driver.TextOf("group_SuccessStat.4/Label_3"),
            std::to_string(Card(target)->GetStat(PlayerAddStat::B_Throw)));
  EXPECT_FALSE(driver.IsShown("btn_AD"));
  Tap("goTraining");
  EXPECT_EQ(AppScene::Inst().subSceneType, ToInt(Type::PlayerTraining));
  ExpectSameAfterRestart();
}

TEST_F(Enchanting, TheMaterialsScrollToTheStartOnlyWhenOneIsAddedOrOneIsLeft) {
  peers.Command("event EnchantMaterialCount 5");
  int target = GiveCard(TestCards::kLegendBatter, 9);
  std::array materials{GiveCard(TestCards::kCatcher, 1), GiveCard(TestCards::kCatcher, 1),
                       GiveCard(TestCards::kCatcher, 1)};
  OpenHub();
  Target(target);
  Ref<ScrollView> strip = driver.Get<ScrollView>("uiMatList/scroll");
  auto isKeptBy = [&](const std::function<void()>& change) {
    strip->SetOffset({60, 0});
    change();
    return strip->offset().x == 60;
  };
  for (int card : materials) EXPECT_FALSE(isKeptBy([&] { TapCard(card); }));
  EXPECT_TRUE(isKeptBy([&] { TapCard(materials[0]); })) << "out again";
  EXPECT_TRUE(isKeptBy([&] { tab()->Refresh(); }));
  EXPECT_FALSE(isKeptBy([&] { TapCard(materials[1]); })) << "one is left";
}

TEST_F(Enchanting, AListWithoutMaterialsSaysWhereTheyComeFrom) {
  int target = GiveCard(TestCards::kShortstop, 5), last = GiveCard(TestCards::kCatcher, 1);
  KeepReserves({target, last});
  OpenHub();
  Target(target);
  EXPECT_FALSE(driver.Sees(Manage::Utility::GetString(821104)));
  TapCard(last);
  Charge();
  driver.Wait(2);
  SavePictures("EnchantNoMaterials");
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetString(821104)));
}

TEST_F(Enchanting, TheLevelLostByAFailureIsRestoredAtTheShownDiscount) {
  for (auto event : {"EnchantRestore 29", "EnchantBase 10", "EnchantTrainer 30", "EnchantTrainingPoint 20"})
    ASSERT_TRUE(peers.Command(Format("event {0}", event)));
  int target = GiveChargedCard(5);
  OpenHub();
  Target(target);
  EXPECT_EQ(driver.TextOf("totalRate"), "55");
  driver.Press("evtGroup");
  Frames(2);
  SavePictures("EnchantEvents");
  driver.Release();
  Attempt(550'000'000);
  SavePictures("EnchantFailure");
  EXPECT_EQ(Card(target)->playerEnchant, 4);
  EXPECT_EQ(driver.TextOf("restoreCost/label_Cost"), "42");

  int64_t before = cash();
  Tap("goRestore");
  SavePictures("EnchantRestorePopup");
  UserBase::Inst().Cash_Change(41);
  Tap("PlayerEnchantRestorePopupUI/Btn_Ok");
  AnswerBox(false);
  UserBase::Inst().Cash_Change(42);
  Tap("PlayerEnchantRestorePopupUI/Btn_Ok");
  Tap("EffectPlayerEnchantRestore/Btn_Close");
  ASSERT_TRUE(driver.IsShown("EffectPlayerEnchantRestore"));
  driver.Wait(1.6f);
  SavePictures("EnchantRestored");
  Tap("EffectPlayerEnchantRestore/Btn_Close");
  EXPECT_EQ(cash(), before - 42);
  EXPECT_EQ(tab()->targetPlayer()->playerEnchant, 5);
  EXPECT_EQ(tab()->materials().required, Card(target)->price);

  hub()->OnClickAD_Restore();
  UntilMessageBox();
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetString(925636)));
  AnswerBox();
  ExpectSameAfterRestart();
}

TEST_F(Enchanting, AnAdvertRestoresTheLostLevelForFree) {
  Fakes::Install();
  int target = GiveChargedCard(7);
  OpenHub();
  Target(target);
  int64_t before = cash();
  Attempt(kUnlucky);
  driver.Tap("btn_AD");
  driver.Wait(FakeAds::kLength + 0.1f);
  driver.Back();
  Until([&] { return Card(target)->playerEnchant == 7; }, "the restore");
  EXPECT_EQ(cash(), before);
}

TEST_F(Enchanting, AfterAutomaticChargesAndAttemptsAFreshLoginShowsTheSame) {
  peers.Command("event EnchantExp 7");
  peers.Command("event EnchantMaterial 30");
  int target = GiveCard(TestCards::kShortstop, 2);
  OpenHub();
  Target(target);
  for (int step = 0; step < 9; ++step) {
    if (driver.IsShown("btn_Enchant")) {
      Attempt(peers.Roll(1'000'000'000));
      Tap("EffectPlayerEnchant/Btn_Close");
      continue;
    }
    Tap("go_AutoSelect");
    if (step == 0) SavePictures("EnchantAuto");
    Tap("AutoMaterialPopupUI/Btn_Ok");
    EXPECT_TRUE(Toasted(tab()->materials().realTotalCount() < 5 ? 925614 : 925303));
    Charge();
  }
  Tap("go_AutoSelect");
  Tap("Btn_All");
  Tap("AutoMaterialPopupUI/Btn_Ok");
  EXPECT_TRUE(Toasted(925330));
  ExpectSameAfterRestart();
}

TEST_F(Enchanting, TheQuestionShowsTheBestCardThatIsUsedUp) {
  int target = GiveCard(TestCards::kShortstop, 5), plain = GiveCard(TestCards::kCatcher, 1);
  int legend = GiveCard(TestCards::kLegendBatter, 1);
  OpenHub();
  Target(target);
  TapCard(plain);
  TapCard(legend);
  Tap("btn_ExpExchange");
  SavePictures("EnchantBest");
  EXPECT_EQ(driver.TextOf("EnchantIntoExpBoxUI/label_PlayerName"), Card(legend)->fullName());
}

TEST_F(Enchanting, ACardAtTheHighestLevelIsDeselected) {
  int target = GiveChargedCard(9);
  OpenHub();
  Target(target);
  Attempt(kLucky);
  Tap("EffectPlayerEnchant/Btn_Close");
  EXPECT_FALSE(tab()->targetPlayer());
  TapCard(target);
  EXPECT_TRUE(Toasted(925663));
}

TEST_F(Enchanting, AnEventAllowsNoMoreThanThe255MaterialsThatFitIntoARequest) {
  peers.growthEvents[StandIn::GrowthEvent::EnchantMaterialCount] = 1'000'000'000;
  OpenHub();
  EXPECT_EQ(tab()->materials().rules.maxCount, 255);
}

TEST_F(Enchanting, StalePricesSpendNothingAndAreFetchedAgain) {
  int target = GiveCard(TestCards::kShortstop, 5), material = GiveCard(TestCards::kCatcher, 1);
  OpenHub();
  Target(target);
  TapCard(material);
  ++Card(material)->price;
  Charge();
  UntilMessageBox();
  AnswerBox();
  UntilAnswered();
  EXPECT_TRUE(Card(material) && peers.user.cards.contains(material));
  EXPECT_TRUE(driver.IsShown("btn_Select"));
}

TEST_F(Enchanting, TheWayBackFromTheMaterialsLeadsToTheChoiceOfAPlayer) {
  int target = GiveCard(TestCards::kShortstop, 5);
  OpenHub();
  Target(target);
  driver.Back();
  EXPECT_TRUE(Contains(list()->cards(), Card(target)));
  TapCard(target);
  EXPECT_EQ(tab()->targetPlayer(), Card(target));
  driver.Wait(0.6f);
  driver.Back();
  driver.Wait(0.6f);
  EXPECT_EQ(AppScene::Inst().subSceneType, ToInt(Type::Lobby));
}

TEST_F(Enchanting, LeavingWhileTheGaugeRisesBlocksNothing) {
  int target = GiveCard(TestCards::kShortstop, 5), material = GiveCard(TestCards::kCatcher, 1);
  OpenHub();
  Target(target);
  TapCard(material);
  Tap("btn_ExpExchange");
  Tap("EnchantIntoExpBoxUI/Btn_Ok");
  ASSERT_TRUE(driver.IsShown("go_Block"));
  driver.Back();
  UntilAnswered();
  Tap("Btn_PlayerEnchant");
  Target(target);
  EXPECT_GT(tab()->materials().gathered, 0);
}

TEST_F(Enchanting, TheGrowthScreenOpensOnTheCardThatLedToIt) {
  int card = GiveCard(TestCards::kCloser, 3);
  OpenHub();
  Choose("menuCategory", 1);
  AnswerBox(false);
  EXPECT_EQ(list()->category(), Category::RosterA);
  Tap("menuSort/_GoList_");
  SavePictures("EnchantSorts");

  TeamManage::App::Utility::MoveToEnchant(card, 0);
  Frames(3);
  UntilAnswered();
  EXPECT_EQ(list()->category(), Category::NonRoster);
  EXPECT_EQ(tab()->targetPlayer(), Card(card));
  TapCard(card);
  EXPECT_FALSE(tab()->targetPlayer());

  Tap("toggle_Training");
  TapCard(card);
  hub()->OnOpenPassDown();
  EXPECT_FALSE(driver.IsShown("toggle_Enchant"));
  driver.Back();
  EXPECT_EQ(AppScene::Inst().subSceneType, ToInt(Type::PlayerTraining));
  Tap("toggle_Enchant");
  EXPECT_EQ(list()->category(), Category::RosterA);
}

}  // namespace
