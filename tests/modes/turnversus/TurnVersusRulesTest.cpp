#include "match/core/GameSituation.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/tables/TurnVersusPointResultItemTBL.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"

namespace {

using TurnVersusRules = GameTest;

TEST_F(TurnVersusRules, TheLobbySumsAMatchUpByItsLatestHalfInning) {
  using enum TurnVersus::MatchState;
  const struct {
    bool isMyTurn;
    int mine, others, latest;
    TurnVersus::MatchState state;
  } cases[] = {{true, 2, 2, 1, WasEqualised}, {false, 2, 2, 1, Equalised},
               {true, 3, 5, 2, LostTheLead},  {true, 0, 2, 2, CloseGame},
               {false, 4, 0, 4, ScoredFirst}, {false, 5, 0, 4, BigInning},
               {false, 3, 2, 2, TookTheLead}, {true, 1, 9, 4, OthersBigInning},
               {true, 11, 1, 0, Rout},        {true, 1, 1, 0, CloseGame},
               {true, 0, 0, 0, None},         {false, 1, 11, 0, None}};
  for (auto [isMyTurn, mine, others, latest, state] : cases) {
    TurnVersus::MatchInfo match{.awayTeamScore = others,
                                .homeTeamScore = mine,
                                .latestInningScore = latest,
                                .isMyHome = true,
                                .isMyTurn = isMyTurn};
    EXPECT_EQ(TurnVersus::Utility::GetMatchState(match), state) << mine << ":" << others << " after " << latest;
  }
}

TEST_F(TurnVersusRules, EachPlayEarnsOnceAndEveryRunBattedInCounts) {
  using enum Match::GameSituationType;
  using Point = TurnVersusManager::PointType;
  TurnVersusManager turnVs;
  Match::GameSituation plays;
  plays.Happend({.situation = HR, .extraValue = 4});
  turnVs.RefreshSequence(plays);
  auto earnedBy = [&](Match::GameSituationType play, int runs) {
    plays.Happend({.situation = play, .extraValue = runs});
    std::vector<Point> types;
    for (const auto& earned : turnVs.RefreshActivePoinstList(plays)) types.push_back(earned.type);
    return types;
  };
  EXPECT_EQ(earnedBy(HIT, 2), (std::vector{Point::RBI, Point::RBI, Point::HIT}));
  EXPECT_EQ(earnedBy(SO, 0), std::vector<Point>{});
  EXPECT_EQ(earnedBy(SF, 1), std::vector{Point::RBI});
  EXPECT_EQ(earnedBy(HBP, 0), std::vector{Point::BB});
  EXPECT_EQ(std::pair(turnVs.preMatchActivePoint, turnVs.matchActivePoint), std::pair(230, 260));
}

TEST_F(TurnVersusRules, AnItemIsWonOnceItsPointsAreReached) {
  using Tiers = TurnVersusPointResultItemTBL;
  TableText rows(Tiers::Inst(), "10,1,1\n20,2,1\n30,3,1");
  for (auto [points, last, next] : {std::tuple(5, 0, 1), {10, 1, 2}, {29, 2, 3}, {30, 0, -1}}) {
    EXPECT_EQ(Tiers::GetPreData(points) ? Tiers::GetPreData(points)->itemUID : 0, last) << points;
    EXPECT_EQ(Tiers::GetRewardItemUID(points), next) << points;
  }
}

}  // namespace
