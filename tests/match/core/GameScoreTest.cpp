/*
 * Pins down the scoring rules on plain objects, without a running match: when a game is over,
 * which side gets the runs, and how events are numbered and looked up.
 */
#include "match/core/GameScore.h"
#include "match/core/GameSituation.h"

using namespace Match;

TEST(GameScore, EndsTheGameByTheRulesOfBaseball) {
  using enum InningType;
  struct Case {
    int inning;
    InningType half;
    int outs, away, home;
    bool isOver;
  };
  // A leading home team needs no bottom of the ninth and wins at once when it goes ahead there; a
  // tie is final only in the twelfth, the limit passed below.
  for (Case each : {Case{8, Bottom, 3, 9, 0, false},
                    {9, Top, 3, 2, 3, true},
                    {9, Top, 2, 2, 3, false},
                    {9, Top, 3, 3, 2, false},
                    {9, Bottom, 1, 2, 3, true},
                    {9, Bottom, 2, 3, 2, false},
                    {9, Bottom, 3, 3, 2, true},
                    {11, Bottom, 3, 2, 2, false},
                    {12, Bottom, 3, 2, 2, true}}) {
    GameScore score{each.inning, each.away, each.home, each.half, 12};
    EXPECT_EQ(score.IsGameEnd(each.outs), each.isOver) << each.inning << NameOf(each.half) << each.outs;
  }
}

TEST(GameScore, RunsGoToTheSideAtBat) {
  using enum InningType;
  GameScore score;
  score.Reset(8, 9);
  // From the top of the eighth: visitors 2, home 0, visitors 1. The bottom of the ninth adds 1 +
  // 3, which makes 3:4.
  for (int runs : {2, 0, 1}) {
    score.AddScore(runs);
    score.ChangeInning();
  }
  score.AddScore(1);
  score.AddScore(3);
  EXPECT_EQ(std::tuple(score.inning, score.awayScore, score.homeScore, score.inningScore()), std::tuple(9, 3, 4, 4));
  EXPECT_EQ(score.GetInningScore(8, Top), 2);
  EXPECT_TRUE(score.homeInningScore.FindScoreInfo(8));
  EXPECT_FALSE(score.homeInningScore.FindScoreInfo(7));

  // Neither 10, beyond the limit of 9, nor 0 is accepted.
  score.SetInning(10);
  score.SetInning(0);
  EXPECT_EQ(score.inning, 9);
}

TEST(GameSituation, NumbersNewEventsAfterTheReceivedOnes) {
  using enum InningType;
  GameSituation story;
  story.Happend({.inning = 1, .playerID = 7});
  story.Happend({.sequence = 10, .inning = 1, .playerID = 8});
  story.Happend({.sequence = 5, .inning = 1, .playerID = 9, .uniqueID = 7, .isMyPlayer = true});
  // Without a number of its own it takes the highest plus one, 10 + 1 = 11, not the one after the
  // 5 received last.
  story.Happend({.inning = 1, .inningType = Bottom, .playerID = 7});
  EXPECT_EQ(story[3]->sequence, 11);
  EXPECT_FALSE(story[4]);

  std::vector<int> order;
  for (const auto& info : story.GetListToInning(1, Top)) order.push_back(info.sequence);
  EXPECT_THAT(order, testing::ElementsAre(1, 5, 10));
  // Player 7 also has event 1, but the later event 5 carries 7 as its unique id and is found
  // first.
  EXPECT_EQ(story.FindFromDesc(7, Top)->sequence, 5);
  EXPECT_EQ(story.GetListFromPlayerID(7, Top, false).size(), 1u);
}
