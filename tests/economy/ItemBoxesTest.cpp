#include "cards/staff/StaffBase.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/RewardItemBoxItem.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "economy/items/boxes/MessageItemBoxExtendUI.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "economy/items/boxes/MessageItemCostBoxUI.h"
#include "economy/items/boxes/MessageItemUseBoxUI.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Sprite.h"
#include "team/widgets/MessageLogoBoxUI.h"
#include "tests/economy/Items.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "ui/boxes/DeleteBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/items/ItemManager.h"

using Manage::Utility::GetItemName;
using testing::ElementsAre;

namespace {

class ItemBoxes : public GameTest {
 protected:
  ~ItemBoxes() override { ItemManager::Inst().Initialize(); }

  BoxMessage Ask(MsgType type = MsgType::Ok, Text text = "These were sent to your inventory.") {
    return {.msgType = type, .msg = text, .onMsg = [this](MsgID id) { answers.push_back(id); }};
  }
  void Tap(const char* path) {
    driver.Wait(0.3f);
    driver.Tap(path);
  }
  static bool Back() { return MainUI::Shuts(); }

  std::vector<MsgID> answers;
};

TEST_F(ItemBoxes, TheRowShowsValidItemsThenCardsAndScrollsIfThereAreSix) {
  EXPECT_FALSE(MessageItemBoxUI::OpenDialog({{kGold, 0}, {999999, 1}}, {}, Ask()));
  EXPECT_FALSE(MessageItemBoxUI::OpenDialog(MessageItemBoxUI::TYPE::Player, 999999, 1, Ask()));
  EXPECT_FALSE(MainUI::IsActiveUI(UI::MessageItemBox));

  MessageItemBoxUI::Items items{{kGold, 25000}, {kGold, 0}, {kLargePack, 2}, {kNecklace, 1}};
  auto open = [&] {
    MessageItemBoxUI::OpenDialog(items, {TestCards::Card(TestCards::kStarter, 4)}, {StaffBase::BuildCard(1, 1)}, Ask());
    driver.Wait(0.3f);
  };
  open();
  SavePictures("item-box");
  Ref<Object> grid = driver.Find("grid_Item");
  ASSERT_EQ(grid->childCount(), 5);
  EXPECT_EQ(driver.TextOf(grid->Child(0)), GetItemName(kGold, 25000));
  EXPECT_THAT(driver.TextOf(grid->Child(3)), testing::EndsWith("+4"));
  EXPECT_NEAR(driver.RectOf(grid->Child(2)).center().x, 0, 1);
  EXPECT_FALSE(driver.Get<ScrollView>("sv_Item")->enabled());

  items.push_back({kDrink, 5});
  open();
  SavePictures("item-box-6");
  EXPECT_EQ(grid->childCount(), 6);
  EXPECT_TRUE(driver.Get<ScrollView>("sv_Item")->shouldMove());
  EXPECT_NEAR(driver.RectOf(grid->Child(0)).min.x, driver.RectOf("sv_Item").min.x, 1);

  Tap("Btn_Ok");
  EXPECT_THAT(answers, ElementsAre(MsgID::Ok)) << "the replaced request is dropped";
  EXPECT_EQ(grid->childCount(), 0);
}

TEST_F(ItemBoxes, TheBackKeyAnswersOkOrCancel) {
  for (MsgType type : {MsgType::Ok, MsgType::OkCancel}) {
    MessageItemBoxUI::OpenDialog(MessageItemBoxUI::TYPE::Item, kGold, 1, Ask(type));
    EXPECT_TRUE(Back());
  }
  EXPECT_THAT(answers, ElementsAre(MsgID::Ok, MsgID::Cancel));
  EXPECT_FALSE(MainUI::IsActiveUI(UI::MessageItemBox));
}

TEST_F(ItemBoxes, AnAnswerMayOpenTheNextReward) {
  BoxMessage first{
      .onMsg = [&](MsgID) { MessageItemBoxExtendUI::OpenDialog({{kLargePack, 1}}, Ask(MsgType::OkCancel)); }};
  MessageItemBoxExtendUI::OpenDialog({{kGold, 1}}, first);
  Tap("Btn_Ok");
  Tap("Btn_Cancel");
  EXPECT_THAT(answers, ElementsAre(MsgID::Cancel));
}

TEST_F(ItemBoxes, TheNameOfARewardedCardEndsWithItsGrowth) {
  const std::tuple<int, int, bool, const char*> cases[] = {
      {9, 3, false, "+9"}, {10, 0, true, "+10"}, {10, 3, true, "Awakened"}, {10, 2, false, "Rank 2"}};
  for (auto [enchant, rank, isAwakening, ending] : cases) {
    MessageItemBoxExUI::OpenDialog(TestCards::kCatcher, enchant, rank, isAwakening, Ask());
    EXPECT_THAT(driver.TextOf("reward_Player"), testing::EndsWith(ending));
  }
  SavePictures("item-box-player");

  MessageItemBoxExUI::OpenDialog(kLargePack, 3, Ask(MsgType::Ok, "Thank you for playing today!"));
  SavePictures("item-box-ex");
  EXPECT_FALSE(driver.IsShown("reward_Player"));
  EXPECT_TRUE(driver.Sees(GetItemName(kLargePack, 3)));
  MessageItemBoxExUI::Close();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::MessageItemBoxEx));
  EXPECT_THAT(answers, testing::IsEmpty());
}

TEST_F(ItemBoxes, ARewardListOfSixItemsScrolls) {
  std::vector<ItemUnit> items{{kGold, 50000}, {2, 300}, {kLargePack, 2}, {kNecklace, 1}, {kDrink, 10}};
  auto box = MessageItemBoxExtendUI::OpenDialog(items, Ask());
  SavePictures("item-box-extend");
  EXPECT_EQ(driver.Find("uiGrid1")->childCount(), 5);
  EXPECT_FALSE(driver.IsShown("uiScrollView"));

  items.push_back({205, 1});
  MessageItemBoxExtendUI::OpenDialog(items, Ask());
  SavePictures("item-box-extend-6");
  EXPECT_EQ(driver.Find("uiGrid2")->childCount(), 6);
  EXPECT_EQ(box->object().GetAllInChildren<RewardItemBoxItem>().size(), 6u);

  MainUI::CleanUIs();
  EXPECT_TRUE(MessageItemBoxExtendUI::OpenDialog(items, Ask()));
}

TEST_F(ItemBoxes, OfSeveralPricesTheCostBoxShowsTheLast) {
  MessageItemCostBoxUI::OpenDialog(kNecklace, 1, Ask(MsgType::OkCancel, "Take this off the player?"),
                                   {.nCash = 100, .nGold = 5000});
  SavePictures("item-cost");
  EXPECT_EQ(driver.TextOf("Label_Cost"), "5,000");
  EXPECT_EQ(driver.Get<Sprite>("Sprite_CostIcon")->spriteName, "CASH_GOLD_001");
  EXPECT_THAT(driver.TextOf("label_ItemStat"), testing::MatchesRegex(".+ \\+3 / .+ \\+1"));

  MessageItemCostBoxUI::OpenDialog(kDrink, 1, Ask());
  EXPECT_FALSE(driver.IsShown("go_CostGroup"));
  EXPECT_EQ(driver.TextOf("label_ItemStat"), "");
}

TEST_F(ItemBoxes, UseBoxOffersTheShopUntilThereAreEnough) {
  ItemManager::Inst().AddItem(7, kDrink, 2, false, 0, 0);
  auto open = [&] { MessageItemUseBoxUI::Open(Ask().onMsg, kDrink, 3, StringId{925271}, PlayStyle::BLUE); };
  open();
  SavePictures("item-use");
  EXPECT_EQ(driver.TextOf("label_ItemInfo"), "2 / 3");
  Tap("Btn_Ok");
  EXPECT_FALSE(MainUI::IsActiveUI(UI::MessageItemUseBox));
  Tap("MessageBox/Btn_Cancel");

  open();
  ItemManager::Inst().GetItemByItemID(kDrink)->nStackCount = 3;
  RefreshUI::Action(RefreshType::Shop_Close);
  EXPECT_EQ(driver.TextOf("label_ItemInfo"), "3 / 3");
  Tap("Btn_Ok");
  EXPECT_THAT(answers, ElementsAre(MsgID::Ok));
  EXPECT_TRUE(MainUI::IsActiveUI(UI::MessageItemUseBox));
}

TEST_F(ItemBoxes, ANewLogoBoxCancelsTheOneThatItReplaces) {
  MessageLogoBoxUI::Open(101, Ask());
  MessageLogoBoxUI::Open(103, Ask(MsgType::OkCancel, "Start your career with this club?"));
  SavePictures("logo-box");
  Tap("Btn_Ok");
  EXPECT_THAT(answers, ElementsAre(MsgID::Cancel, MsgID::Ok));
}

TEST_F(ItemBoxes, DeletionNeedsThePhraseTypedEachTime) {
  int requests = 0;
  auto box = DeleteBoxUI::Open([&] { ++requests; });
  SavePictures("delete-notice");
  Tap("Btn_Next");
  const std::pair<const char*, bool> cases[] = {
      {"x", false}, {"", false}, {"delete my account", false}, {"Delete my account", true}};
  for (auto [typed, isEnabled] : cases) {
    driver.Type("input_Check", typed);
    EXPECT_EQ(driver.Get<Button>("uiCheckBtn")->enabled(), isEnabled) << typed;
  }
  SavePictures("delete-check");
  Tap("uiCheckBtn");
  EXPECT_EQ(requests, 1);

  box->OnFailed();
  SavePictures("delete-failed");
  EXPECT_FALSE(driver.IsShown("obj_pageFailedBtn"));
  EXPECT_TRUE(Back());
  EXPECT_FALSE(box->isActive());

  DeleteBoxUI::Open({});
  Tap("Btn_Next");
  EXPECT_FALSE(driver.Get<Button>("uiCheckBtn")->enabled());
}

}  // namespace
