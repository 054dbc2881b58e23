#include "engine/base/Date.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "standin/Peers.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

namespace {

using namespace StandIn;
using enum PROTOCOL_TYPE;

constexpr int64_t kPlenty = 100'000'000, kFounding = 50'000, kDailyGift = 1'000;
constexpr int kEmblem = 0x01010101;

/// Four users who send every kind of request about clubs at random, whether they have the right to or not.
class StandInClubs : public testing::Test {
 protected:
  StandInClubs() {
    LoadTables();
    DateTime::SetNow(DateTime(2026, 4, 1, 12, 0, 0));
    for (const char* name : {"ann", "ben", "cleo", "dan"}) {
      User& user = peers.users.EditAccount(name);
      user.FieldTeam(name, 1, 1);
      user.gold = kPlenty;
      userKeys.push_back(user.userKey);
      callers.push_back(std::make_unique<Caller>(peers.game.port(), [this] { peers.Poll(); }));
      callers.back()->Ask(R_GAMEACCOUNT_LOGIN, Ascii{name});
    }
  }
  ~StandInClubs() override { DateTime::SetNow({}); }

  int Below(int count) { return static_cast<int>(dice() % count); }
  int SomeClub() { return Below(3) == 0 ? kFirstClub + Below(kMadeUpClubs) : kFirstFoundedClub + Below(founded + 1); }
  int SomeMemberOrApplicant(const StandIn::Club* club) {
    if (club && !club->applicants.empty() && Below(2) == 0)
      return club->applicants[Below(Count(club->applicants))].userKey;
    return club ? club->members[Below(Count(club->members))].userKey : userKeys[Below(Count(userKeys))];
  }

  void DoAnything() {
    int who = Below(Count(callers));
    Caller& caller = *callers[who];
    const User& user = peers.users.all().at(userKeys[who]);
    const StandIn::Club* mine = FindClub(peers.users, user.clubKey);
    const ClubMember* me = mine ? mine->Find(user.userKey) : nullptr;
    // Now and then the user claims a rank that they do not have.
    auto rank = uint8_t(me && Below(10) > 0 ? me->rank : ClubMemberLevel::Manager);
    constexpr std::array kRanks{1, 10, 20, 30};
    switch (Below(14)) {
      case 0: {
        PacketRead answer = caller.Ask(R_CLUB_CREATE, Format("Club {0}", Below(40)), "Hi", kEmblem, uint8_t(Below(3)),
                                       uint8_t{0}, uint8_t{1});
        founded += answer.ReadByte() == 0;
        break;
      }
      case 1:
      case 2:
        caller.Tell(N_CLUB_JOIN_SEND, SomeClub(), "Hello");
        peers.Poll();
        break;
      case 3:
        caller.Ask(R_CLUB_JOIN_SEND_CANCEL, SomeClub());
        break;
      case 4:
      case 5:
        caller.Ask(R_CLUB_JOIN_RECV_CONFIRM, SomeMemberOrApplicant(mine), rank);
        break;
      case 6:
        caller.Ask(R_CLUB_MEMBER_LEVEL_CHANGE, rank, SomeMemberOrApplicant(mine), uint8_t(kRanks[Below(4)]));
        break;
      case 7:
        caller.Ask(R_CLUB_MEMBER_EXPEL, SomeMemberOrApplicant(mine), rank);
        break;
      case 8:
        if (Below(4) == 0) caller.Ask(R_CLUB_QUIT);
        break;
      case 9:
      case 10: {
        int gold = Below(4) * 10'000;
        if (caller.Ask(R_CLUB_MONEY_DONATION, gold, Below(3) * 10, 0, 0).ReadByte() == 0) spent += gold;
        break;
      }
      case 11: {
        constexpr uint8_t kNone = 0;
        constexpr int kFirstBuff = 1101;
        caller.Ask(R_SHOP_BUY, kFirstBuff + Below(3), uint8_t(Below(3)), kNone, kNone, kNone, kNone, rank, kNone);
        break;
      }
      case 12:
        if (caller.Ask(R_CLUB_ATTENDANCE_RECV).ReadByte() == 0) spent -= kDailyGift;
        break;
      default:
        caller.Ask(R_CLUB_MYCLUB_INFO);
    }
    DateTime::MoveNow(TimeSpan::FromSeconds(Below(90)));
  }

  void ExpectOrder() {
    std::map<int, int> clubOf;
    // Forget the clubs that are gone: a new club can get the key that one of them had.
    std::erase_if(experience, [&](const auto& entry) { return !FindClub(peers.users, entry.first); });
    for (const auto& [key, club] : AllClubs(peers.users)) {
      EXPECT_LE(Count(club.members), club.room());
      EXPECT_GE(club.points, 0);
      EXPECT_GE(club.experience, std::exchange(experience[key], club.experience)) << key;
      EXPECT_EQ(club.CountOf(ClubMemberLevel::Manager), 1) << key;
      for (const ClubAuthData& rank : ClubAuthorityTBL::Rows()) {
        int most = rank.limitCount > 0 ? rank.limitCount : club.room();
        EXPECT_LE(club.CountOf(rank.uID), most) << key;
      }
      for (const ClubApplicant& one : club.applicants) EXPECT_FALSE(club.Find(one.userKey));
      for (const ClubMember& member : club.members)
        EXPECT_TRUE(clubOf.emplace(member.userKey, key).second) << member.userKey << " is in two clubs";
    }
    for (int userKey : userKeys) {
      const User& user = peers.users.all().at(userKey);
      EXPECT_EQ(user.clubKey, clubOf.contains(userKey) ? clubOf.at(userKey) : 0);
    }
  }

  Peers peers;
  std::vector<int> userKeys;
  std::vector<std::unique_ptr<Caller>> callers;
  std::mt19937 dice{11};
  int founded = 0;
  /// What the users have donated, less what their clubs have given them.
  int64_t spent = 0;
  /// Each club's experience at the last check, by the club's key.
  std::map<int, int64_t> experience;
};

TEST_F(StandInClubs, StayInOrderWhateverTheirMembersDo) {
  for (int step = 0; step < 1500 && !HasFailure(); ++step) {
    SCOPED_TRACE(step);
    DoAnything();
    ExpectOrder();
  }
  int64_t gold = 0;
  for (int userKey : userKeys) gold += peers.users.all().at(userKey).gold;
  EXPECT_EQ(gold, kPlenty * Count(userKeys) - founded * kFounding - spent);
  EXPECT_GT(founded, 5);
  EXPECT_GT(spent, 0);
}

TEST_F(StandInClubs, NobodyAsksToJoinUnderTheNameOfAMember) {
  callers[0]->Ask(R_CLUB_CREATE, "Moon Owls", "Hi", kEmblem, uint8_t{0}, uint8_t{0}, uint8_t{1});
  std::set<std::string> members;
  for (int minute = 0; minute < 300; ++minute) {
    DateTime::MoveNow(TimeSpan::FromMinutes(1));
    LetVisitorsIn(peers, kFirstFoundedClub);
    for (const ClubApplicant& one : std::exchange(EditClub(peers.users, kFirstFoundedClub).applicants, {})) {
      std::string name = FaceOf(peers.users, one.userKey).name;
      EXPECT_FALSE(members.contains(name)) << name;
      if (Count(members) >= 10) continue;
      Join(peers.users, one.userKey, kFirstFoundedClub);
      members.insert(name);
    }
  }
  EXPECT_EQ(Count(members), 10);
}

TEST_F(StandInClubs, FillUpOnceAnybodyCanJoin) {
  callers[0]->Ask(R_CLUB_CREATE, "Moon Owls", "Hi", kEmblem, uint8_t{0}, uint8_t{0}, uint8_t{1});
  auto club = [&]() -> StandIn::Club& { return EditClub(peers.users, kFirstFoundedClub); };
  DateTime::MoveNow(TimeSpan::FromDays(60));
  LetVisitorsIn(peers, kFirstFoundedClub);
  int waiting = Count(std::exchange(club().applicants, {}));
  DateTime::MoveNow(TimeSpan::FromHours(2));
  LetVisitorsIn(peers, kFirstFoundedClub);
  EXPECT_EQ(std::pair(waiting, Count(club().applicants)), std::pair(30, 30));
  club().joinType = ::Club::JoinType::Auto;
  DateTime::MoveNow(TimeSpan::FromHours(2));
  LetVisitorsIn(peers, kFirstFoundedClub);
  EXPECT_TRUE(club().isFull());
}

TEST_F(StandInClubs, AreSavedWithTheirMembers) {
  callers[0]->Ask(R_CLUB_CREATE, "Moon Owls", "Hi", kEmblem, uint8_t{1}, uint8_t{0}, uint8_t{1});
  callers[1]->Tell(N_CLUB_JOIN_SEND, kFirstFoundedClub, "Hello");
  peers.Poll();
  peers.users.RollBack();
  const StandIn::Club* club = FindClub(peers.users, kFirstFoundedClub);
  ASSERT_TRUE(club);
  EXPECT_EQ(club->name, "Moon Owls");
  EXPECT_TRUE(club->Find(userKeys[0]) && club->Find(userKeys[1]));
}

}  // namespace
