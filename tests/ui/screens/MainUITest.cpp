#include "app/helpers/GameObjectPool.h"
#include "engine/services/Resources.h"
#include "engine/ui/TouchArea.h"
#include "shell/AppMaster.h"
#include "tests/support/GameTest.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/ImageFxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/WaitingUI.h"

namespace {

std::string heard;

struct TestPopup : UIBase {
  void Describe(Fields& f) override { METHOD(Shuts); }
  void Init() override { heard += "init "; }
  void Clear() override { heard += "clear "; }
  bool Shuts() override {
    SetActive(false);
    return true;
  }
};
COMPONENT(TestPopup)

struct MainUITest : GameTest {
  MainUITest() {
    heard.clear();
    Resources::Override("Test/Popup.xml", R"(
        <Panel component="TestPopup" depth="200">
          <PopupBoxBaseFrameUI titleStringID="900958" closeEvent="Shuts" size="560 320"/>
        </Panel>)");
  }

  static Ref<TestPopup> Open(UI slot, bool active = true, bool isStatic = false) {
    return MainUI::ActiveUI<TestPopup>(slot, "Test/Popup", active, isStatic);
  }
  static void Ask(const char* name, MsgType type, NotiType kind = NotiType::Notification,
                  MessageBoxExtras extras = {}) {
    auto hear = [name](MsgID id) { heard += Format("{0}:{1} ", name, id); };
    MessageBoxUI::Open({.msgType = type, .notiType = kind, .msg = name, .onMsg = hear}, extras);
  }
  static bool Back() { return MainUI::Shuts(); }
};

TEST_F(MainUITest, AScreenIsBuiltOnceAndCleanedUnlessStatic) {
  Ref<TestPopup> shown = Open(UI::ShopPopup), hidden = Open(UI::GrowUpUI, false);
  Ref<TestPopup> lasting = Open(UI::TempScene, false, true);
  EXPECT_EQ(Open(UI::ShopPopup), shown);
  MainUI::CleanInactiveUIs();
  EXPECT_TRUE(shown && !hidden);
  MainUI::CleanUIs();
  EXPECT_TRUE(!shown && lasting && MessageBoxUI::main);
  EXPECT_EQ(heard, "init init init clear clear ");
}

TEST_F(MainUITest, AScreenIsRemovedWhenAnotherTakesItsSlot) {
  Ref<TestPopup> first = Open(UI::ShopPopup);
  MainUI::ActiveUI<WaitingUI>(UI::ShopPopup, "Common/WaitingUI");
  EXPECT_FALSE(first);
}

TEST_F(MainUITest, TheBackKeyGoesFromTheToastDownToThePopup) {
  Ref<TestPopup> popup = Open(UI::ShopPopup);
  Ask("box", MsgType::OkCancel);
  WaitingUI::Active(true, "Signing in");
  MessageUI::Active("toast");
  EXPECT_TRUE(Back());
  MessageUI::Break();
  EXPECT_TRUE(Back());
  SavePictures("waiting");
  EXPECT_EQ(heard, "init ");
  WaitingUI::Active(false);
  EXPECT_TRUE(Back());
  EXPECT_EQ(heard, "init box:Cancel ");
  EXPECT_TRUE(popup->isActive());
  EXPECT_TRUE(Back());
  EXPECT_FALSE(Back());
}

TEST_F(MainUITest, TheBackKeyClosesAnOpenListAfterTheBoxesThatCameOverIt) {
  Show(R"(<Panel depth="110"><TouchArea name="List" component="BackKeyClick"/></Panel>)");
  driver.Get<TouchArea>("List")->onClick.Add([] { heard += "list "; });
  Ref<TestPopup> popup = Open(UI::ShopPopup);
  Ask("box", MsgType::OkCancel);
  driver.Back();
  EXPECT_EQ(heard, "init box:Cancel ");
  driver.Back();
  EXPECT_FALSE(popup->isActive());
  driver.Back();
  EXPECT_EQ(heard, "init box:Cancel list ");
}

TEST_F(MainUITest, AFrameShowsTheTitleAndClosesItsPopup) {
  Ref<TestPopup> popup = Open(UI::ShopPopup);
  EXPECT_EQ(driver.TextOf("Frame/label_Title"), "Notice");
  SavePictures("frame");
  driver.Tap("Btn_Close");
  EXPECT_FALSE(popup->isActive());
}

TEST_F(MainUITest, WaitingCountsRequests) {
  for (bool show : {false, true, true, false}) WaitingUI::Active(show);
  EXPECT_TRUE(WaitingUI::main->isActive());
  WaitingUI::Active(false);
  EXPECT_FALSE(WaitingUI::main->isActive());
}

TEST_F(MainUITest, TheBoxShowsCostsAndAnswersOnce) {
  Ask("Expand the card inventory by 10 places?", MsgType::OkCancel, NotiType::Question,
      {.nCash = 0, .nGold = 12000, .nGoldOrigin = 15000});
  MessageBoxUI::main->Add_Event("20% off this weekend");
  driver.Wait(0.5f);
  SavePictures("message-box");
  EXPECT_EQ(driver.Find("Grid_Cost")->childCount(), 2);
  EXPECT_TRUE(driver.Sees("12,000") && driver.Sees("15,000"));
  driver.Tap("TwoBtn/Btn_Ok");
  MessageBoxUI::Close();
  EXPECT_THAT(heard, testing::EndsWith("?:Ok "));
  EXPECT_EQ(driver.Find("Grid_Cost")->childCount(), 0);
}

TEST_F(MainUITest, ANewBoxDismissesTheOpenOneButAnAlertComesBack) {
  Ask("note", MsgType::Ok);
  Ask("question", MsgType::OkCancel);
  Ask("quits", MsgType::Ok, NotiType::Alert);
  Ask("quits", MsgType::Ok, NotiType::Alert);
  Ask("news", MsgType::Ok);
  EXPECT_EQ(std::exchange(heard, {}), "note:Ok question:Cancel ");
  MessageBoxUI::main->OnOk();
  EXPECT_EQ(driver.TextOf("MessageBox(Clone)/Message"), "quits");
  MessageBoxUI::main->OnOk();
  EXPECT_EQ(heard, "news:Ok quits:Ok quits:Ok ");
  EXPECT_FALSE(MessageBoxUI::main->isActive());
}

TEST_F(MainUITest, AQuestionOpenedByAnAnswerIsNotCancelledUnseen) {
  MessageBoxUI::Open({.onMsg = [](MsgID) { Ask("next", MsgType::OkCancel); }});
  Back();
  EXPECT_EQ(heard, "");
  EXPECT_TRUE(driver.Sees("next"));
}

TEST_F(MainUITest, NoCoveredAlertIsLostOrLingers) {
  int answers = 0;
  auto alert = [&](const char* text) {
    MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = text, .onMsg = [&](MsgID) { ++answers; }});
  };
  alert("Lost"), alert("Lost");
  MessageBoxUI::main->OnOk();
  EXPECT_EQ(std::exchange(answers, 0), 2);
  EXPECT_FALSE(MessageBoxUI::main->isActive());

  alert("Lost"), alert("Other");
  MessageBoxUI::Close();
  EXPECT_EQ(std::exchange(answers, 0), 2);
  EXPECT_FALSE(MessageBoxUI::main->isActive());

  alert("Lost");
  MessageBoxUI::Open({.msg = "Restart", .onMsg = &AppMaster::OnForceRestart});
  MessageBoxUI::main->OnOk();
  EXPECT_FALSE(MessageBoxUI::main->isActive());
}

TEST_F(MainUITest, ACountdownTicksAndAnswersWhenItEnds) {
  ExpireTimer timer;
  timer.Active(61.5);
  Ask("{0} left {", MsgType::OkCancel, NotiType::Question, {.timer = timer});
  EXPECT_TRUE(driver.Sees("1m 1s left {"));
  driver.Wait(2.1f);
  EXPECT_TRUE(driver.Sees("59s left {"));
  driver.Wait(61);
  EXPECT_THAT(heard, testing::EndsWith(":Cancel "));
}

TEST_F(MainUITest, AToastIgnoresAnEarlyTapAndEndsInAPausedGame) {
  MessageUI::Active("first", {.onEvent = [] { heard += "first "; }});
  MessageUI::Active("Two players were released.", {.onEvent = [] { heard += "tapped "; }});
  driver.Tap("Toast");
  EXPECT_EQ(heard, "");
  driver.Wait(0.6f);
  SavePictures("toast");
  driver.Tap("Toast");
  Time::scale = 0;
  MessageUI::Active("timed", {.activeTime = 1, .onEvent = [] { heard += "timed"; }});
  driver.Wait(1.1f);
  EXPECT_EQ(heard, "tapped timed");
}

TEST_F(MainUITest, AnEffectThatIsCutShortCallsBackOnlyOnce) {
  ASSERT_TRUE(ImageFxUI::Active("Test/Popup", 1, [] { heard += "end "; }));
  ImageFxUI::Break();
  driver.Wait(1.1f);
  EXPECT_EQ(heard, "end ");
  EXPECT_FALSE(ImageFxUI::main->isActive());
}

TEST_F(MainUITest, RefreshCallbacksMayChangeTheRegistry) {
  auto once = [] {
    heard += "once ";
    RefreshUI::Remove("Gone");
    RefreshUI::Action(RefreshType::Shop_Buy);
  };
  RefreshUI::Register("Shop", RefreshType::Shop_Buy, once, true);
  RefreshUI::Register("Gone", RefreshType::Shop_Buy, [] { heard += "gone "; });
  RefreshUI::Register("Shop", RefreshType::Shop_Buy, [] { heard += "always "; });
  RefreshUI::Register("Shop", RefreshType::Shop_Close, [] { heard += "other "; });
  RefreshUI::Action(RefreshType::Shop_Buy);
  EXPECT_EQ(heard, "once always always ");
}

TEST_F(MainUITest, APoolGrowsByStepsAndNeverServesOneObjectTwice) {
  Ref<Object> list = Object::Create("list");
  auto pool = GameObjectPool::MakeComponent(Object::Create("pool"), Object::Create("row"), 3, 2);
  for (int i = 0; i < 4; ++i) pool->AddChild(list);
  EXPECT_EQ(pool->spareCount(), 1);
  Ref<Object> row = list->Child(0);
  pool->Delete(row);
  pool->Delete(row);
  EXPECT_TRUE(pool->Remove(list));
  EXPECT_EQ(pool->spareCount(), 5);
  pool->New();
  EXPECT_EQ(pool->New(), row);
}

}  // namespace
