#include "app/tables/TableManager.h"
#include "engine/services/Resources.h"
#include "shell/AppData.h"
#include "shell/AppTouch.h"
#include "shell/bars/QuickMenuBlockTBL.h"
#include "tests/support/GameTest.h"
#include "user/UserBase.h"
#include "user/notices/NoticeUtility.h"

namespace {

class AppDataTest : public GameTest {
 protected:
  AppDataTest() { AppData::Destroy(); }
  ~AppDataTest() override {
    Resources::ClearOverrides();
    AppData::Destroy();
  }
};

TEST_F(AppDataTest, ASecondLoginStartsFromNothing) {
  AppData::Update();
  ASSERT_TRUE(AppData::Initialize());
  size_t tables = TableManager::Inst().lstTable.size(), rows = QuickMenuBlockTBL::Rows().size();
  UserBase::Inst().Point_Change(500);
  Manage::Utility::CheckNoticeMark_Mail(2);
  EXPECT_EQ(NoticeMarkManager::Inst().GetNotiData(NoticeType::Mail), 2);

  AppData::Destroy();
  EXPECT_FALSE(AppData::isValid() || AppTables::isValid());
  ASSERT_TRUE(AppData::Initialize());
  AppData::RegLoad();
  EXPECT_TRUE(AppData::isValid());
  EXPECT_EQ(TableManager::Inst().lstTable.size(), tables);
  EXPECT_EQ(QuickMenuBlockTBL::Rows().size(), rows);
  EXPECT_EQ(UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT), 0);
  EXPECT_EQ(NoticeMarkManager::Inst().GetNotiData(NoticeType::Mail), 0);
}

TEST_F(AppDataTest, OnlyADamagedTableThatEveryScreenNeedsStopsTheStartUp) {
  Resources::Override("TBL/QuickMenuBlockTBL.csv", "5,none");
  Resources::Override("TBL/StringStaffrollTBL.csv", "x");
  EXPECT_TRUE(AppData::Initialize());
  EXPECT_TRUE(AppData::isValid());
  AppData::Destroy();
  Resources::Override("TBL/PlayerTBL.csv", "1001,none");
  EXPECT_FALSE(AppData::Initialize());
  EXPECT_FALSE(AppData::isValid());
}

class AppTouchTest : public GameTest {
 protected:
  std::vector<Ref<Object>> Shown() {
    auto effects = driver.Find("[Touch EFFECT]")->childList();
    std::erase_if(effects, [](const Ref<Object>& effect) { return !effect->activeSelf(); });
    return effects;
  }
};

TEST_F(AppTouchTest, RipplesFollowTheFingerAndEndInAPausedGame) {
  AppTouchManager::Initialize();
  AppTouchManager::Initialize();
  Time::scale = 0;
  driver.TapAt({120, -40});
  ASSERT_EQ(Count(Shown()), 1);
  EXPECT_EQ(Shown()[0]->position(), Vec3(120, -40, 0));

  for (int tap = 0; tap < 11; ++tap) driver.TapAt({tap * 10, 0});
  driver.Wait(0.4f);
  EXPECT_FALSE(Shown().empty()) << "a slot that is used again gets its full time";
  driver.Wait(0.2f);
  EXPECT_TRUE(Shown().empty());
  EXPECT_EQ(driver.Find("[Touch EFFECT]")->childCount(), 10);
}

}  // namespace
