#include "standin/Peers.h"
#include "standin/modes/Week.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

using namespace StandIn;
using enum PROTOCOL_TYPE;

TEST(StandInWeeks, AreCountedEvenIfTheClockWasNeverSet) {
  LoadTables();
  DateTime::SetNow(DateTime(1970, 1, 1, 12, 0, 0));
  Peers peers;
  peers.user.CreateTeam("Sluggers", 1, 1);
  Caller client(peers.game.port(), [&] { peers.Poll(); });
  client.Ask(R_GAMEACCOUNT_LOGIN, Ascii{"ann"});
  for (auto list : {R_CHALLENGE_LIST, R_FRIEND_LIST, R_GAMEMODE_LOBBY_INFO}) EXPECT_NO_THROW(client.Ask(list));

  int day = DayNo();
  EXPECT_GT(day, 0);
  DateTime::MoveNow(TimeSpan::FromDays(1));
  EXPECT_EQ(DayNo(), day + 1);
  // 1970 began on a Thursday.
  EXPECT_EQ(day % kDaysInWeek, 3);
  DateTime::SetNow({});
}
