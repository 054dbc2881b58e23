#include "economy/items/roulette/RouletteManager.h"
#include "tests/support/GameTest.h"
#include "user/notices/NoticeUtility.h"

namespace {

using namespace Manage::Utility;

class NoticeMarkTest : public GameTest {
 protected:
  NoticeMarkTest() {
    marks.Destroy();
    marks.InitNoticeMarkManager();
  }
  ~NoticeMarkTest() override { marks.Destroy(); }
  Ref<Object> Badge(std::string_view type) { return Show(Format(R"(<NoticeMarkUI eType="{0}"/>)", type)); }

  NoticeMarkManager& marks = NoticeMarkManager::Inst();
};

TEST_F(NoticeMarkTest, AMarkShowsWhileItsCountIsAboveZero) {
  Ref<Object> mail = Badge("Mail"), auction = Badge("Auction");
  EXPECT_FALSE(mail->activeSelf());
  CheckNoticeMark_Mail(3);
  CheckNoticeMark_Mail(3);
  CheckCondition(ClubNoticeType::ClubWeeklyMission, 1);
  EXPECT_EQ(marks.GetNotiData(NoticeType::Mail), 6);
  EXPECT_TRUE(mail->activeSelf());
  EXPECT_TRUE(Badge("Mail")->activeSelf());
  EXPECT_FALSE(auction->activeSelf()) << "a club mark of the same number is another mark";

  CheckNoticeMark_Mail(0);
  EXPECT_FALSE(mail->activeSelf());
  CheckNoticeMark_Auction(-1);
  CheckNoticeMark_Auction(1);
  EXPECT_FALSE(auction->activeSelf());
  CheckNoticeMark_Auction(1);
  CheckNoticeMark_Auction(0);
  EXPECT_TRUE(auction->activeSelf());
}

TEST_F(NoticeMarkTest, ACheckKeepsTheCountsAndHidesMarksWithoutACount) {
  Ref<Object> badge = Badge("Roulette");
  marks.SetNotiData(NoticeType::Roulette, 4);
  RouletteManager::Inst().freeRouletteCount = 1;
  CheckNoticeMark_Roulette();
  EXPECT_EQ(marks.GetNotiData(NoticeType::Roulette), 4);

  ClearNotiData();
  EXPECT_EQ(marks.GetNotiData(NoticeType::Roulette), 0);
  EXPECT_TRUE(badge->activeSelf());
  CheckNoticeMark();
  EXPECT_FALSE(badge->activeSelf());
  Destroy(badge);
  EXPECT_TRUE(marks.markList.empty());
}

TEST_F(NoticeMarkTest, TheManagerKeepsNothingUntilItIsInitialised) {
  marks.Destroy();
  CheckNoticeMark_Mail(1);
  EXPECT_FALSE(Badge("Mail")->activeSelf());
  EXPECT_TRUE(marks.markList.empty() && marks.dataList.empty());
}

}  // namespace
