#include "engine/base/Date.h"
#include "social/missions/tables/MissionAchievementTBL.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "standin/Peers.h"
#include "standin/deeds/Deeds.h"
#include "standin/mail/Mails.h"
#include "standin/missions/Missions.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"
#include "user/items/ItemUnit.h"

namespace {

using namespace StandIn;
using enum PROTOCOL_TYPE;

/// The user's money, and the items in their mailbox, by item id.
std::map<int, int64_t> Owned(const User& user) {
  std::map<int, int64_t> sums{{1, user.gold}, {2, user.cash}};
  for (const Mail& mail : user.Of<Mails>().held) sums[mail.itemID] += mail.count;
  return sums;
}

/// A user who claims at random ends up with each earned reward exactly once.
TEST(StandInMissions, PayEachRewardOnce) {
  LoadTables();
  DateTime::SetNow(DateTime(2026, 4, 1, 12, 0, 0));
  Peers peers;
  User& user = peers.user;
  user.CreateTeam("Sluggers", 1, 1);
  Caller client(peers.game.port(), [&] { peers.Poll(); });
  client.Ask(R_GAMEACCOUNT_LOGIN, Ascii{"ann"});
  std::map<int, int64_t> expected = Owned(user);

  std::mt19937 dice(7);
  auto below = [&](int count) { return static_cast<int>(dice() % count); };
  for (int step = 0; step < 300; ++step) {
    Did(user, Deed(1 + below(5)), below(3));
    std::vector<int> missions(below(4));
    for (int& id : missions) id = below(14);
    client.Ask(R_DAILY_MISSION_REWARD, Counted<uint8_t>(missions));
    client.Ask(R_ACHIEVEMENT_REWARD, uint8_t{2}, below(14), uint8_t(below(6)), 1 + below(5), uint8_t(below(3)));
  }
  ASSERT_GE(TodaysMissions(user).rewarded.size(), 6u);
  for (int id : TodaysMissions(user).rewarded)
    expected[MissionDailyTBL::GetData(id)->nReward_Item] += MissionDailyTBL::GetData(id)->nReward_Count;
  for (auto [id, levels] : user.Of<Achievements>().levels) {
    const MissionAchievementData* row = MissionAchievementTBL::Find(id);
    EXPECT_LE(levels, LevelOf(user, *row));
    for (int level = 0; level < levels; ++level) expected[row->nReward_Item[level]] += row->nReward_Count[level];
  }
  EXPECT_EQ(Owned(user), expected);
  DateTime::SetNow({});
}

}  // namespace
