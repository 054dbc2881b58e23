#include "social/ticker/BroadCastManager.h"

class BroadCast : public testing::Test {
 protected:
  void SetUp() override {
    DateTime::SetNow(DateTime(2026, 4, 1));
    ticker.Clear();
    ticker.ClearGameNotice();
  }
  void TearDown() override { DateTime::SetNow({}); }

  std::string After(float seconds) {
    DateTime::MoveNow(TimeSpan::FromSeconds(seconds));
    Time::realDelta = seconds;
    ticker.Update();
    return ticker.GetBroadCast();
  }
  void Post(int seconds, int minutes) {
    GameNoticeData entry;
    entry.SetNotice(1, seconds, minutes, std::vector<std::string>(5, "board"));
    ticker.AddGameNotice(entry);
  }

  BroadCastManager& ticker = BroadCastManager::Inst();
};

TEST_F(BroadCast, GivesTheMostUrgentLineEveryFiveSeconds) {
  ticker.AddBroadCast("broadcast", false);
  for (int number = 0; number <= 10; ++number) ticker.AddBroadCast(std::to_string(number), true);
  Post(600, 0);
  EXPECT_EQ(After(5), "board");
  EXPECT_EQ(After(4), "");
  EXPECT_EQ(After(1), "1");
  for (int number = 2; number <= 10; ++number) After(5);
  EXPECT_EQ(After(5), "broadcast");
  EXPECT_EQ(After(5), "");
}

TEST_F(BroadCast, TheRepeatsOfABoardEntryAreCountedBackFromItsEnd) {
  Post(7535, 60);
  EXPECT_EQ(After(5), "board");
  std::vector<int> minutes;
  for (int minute = 1; minute < 200; ++minute) {
    if (!After(60).empty()) minutes.push_back(minute);
  }
  EXPECT_THAT(minutes, testing::ElementsAre(5, 65, 125));
}
