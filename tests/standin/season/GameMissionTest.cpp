#include "league/MatchTypes.h"
#include "standin/Peers.h"
#include "standin/season/Missions.h"
#include "standin/season/Seasons.h"
#include "tests/support/Tables.h"

using namespace StandIn;

TEST(GameMission, NamesOnlyMenWhoBatInEveryPark) {
  LoadTables();
  Peers peers;
  User& user = peers.user;
  user.FieldTeam("Sluggers", 1, 1);
  // In the order without a designated hitter, a man from the bench bats in place of the leadoff man. So neither man
  // bats in every park.
  auto placeWithoutDH = [&](int index) {
    return FindIf(user.lineup, [=](const LineupPlace& it) { return !it.isWithDH && it.index == index; });
  };
  LineupPlace &first = *placeWithoutDH(0), &bench = *placeWithoutDH(Match::kBattingOrderLength + 1);
  std::swap(first.uniqueID, bench.uniqueID);
  std::set<int> named;
  for (int draw = 0; draw < 400; ++draw)
    named.insert(DrawGameMission(peers, user, user.Of<Seasons>().current).playerID);
  EXPECT_GT(named.size(), 7u);
  for (const LineupPlace* place : {&first, &bench})
    EXPECT_FALSE(named.contains(user.cards.at(place->uniqueID).playerID));
}
