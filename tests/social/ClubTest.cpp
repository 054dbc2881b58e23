#include "social/club/ClubManager.h"
#include "tests/support/Tables.h"

TEST(Club, BuffsGoOnlyIntoTheSlotsThatTheLevelOpens) {
  LoadTables();
  Club::Buffs buffs;
  buffs.Initialize(3);
  buffs.Add({2, 4});
  buffs.Add({9999, 1});
  EXPECT_TRUE(buffs.Equip(1, 1, 60));
  for (int closed : {-1, 2, 99}) EXPECT_FALSE(buffs.Equip(closed, 2, 60));
  buffs.SetBuffEmptyList();
  ASSERT_EQ(buffs.lstBuff.size(), 2u);
  EXPECT_EQ(buffs.lstBuff[0].type, Club::BuffType::Wait);
  EXPECT_EQ(buffs.lstBuff[1].type, Club::BuffType::Use);
}

TEST(Club, AMembersNameCannotColourTheNewsFeed) {
  LoadTables();
  NewsFeeds::Feed feed{.feedType = NewsFeeds::FeedType::Member, .who = "[FF0000]Sam"};
  EXPECT_THAT(feed.GetColorString(), testing::HasSubstr(AsTyped(feed.who)));
  feed.value_1 = -1;
  EXPECT_EQ(feed.GetColorString(), "");
}
