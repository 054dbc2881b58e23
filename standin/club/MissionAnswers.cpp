// The progress of the clubs' missions, and their rewards.

#include "social/club/progress/ClubMissionMessages.h"
#include "social/missions/tables/MissionClubDailyTBL.h"
#include "social/missions/tables/MissionClubWeeklyTBL.h"
#include "standin/Answer.h"
#include "standin/club/ClubMissions.h"
#include "standin/club/Clubs.h"
#include "standin/club/Progress.h"
#include "standin/deeds/MissionNotices.h"
#include "standin/mail/Paid.h"
#include "standin/modes/Week.h"

using namespace StandIn;

namespace {

constexpr int kSecondsInDay = 86400;

const MissionClubData* Unwrap(const MissionClubWeeklyData* row) { return row ? &row->defaultData : nullptr; }

/// Collects which missions of a request can be paid, and their rewards.
struct Claims {
  void Take(const MissionClubData* mission, int count, std::set<int>& claimed) {
    if (!mission || count < mission->condition) return;
    if (!claimed.insert(mission->uID).second) return;
    paid.push_back(mission->uID);
    rewards.push_back({mission->expUID, mission->expCount});
    rewards.push_back({mission->rewardUID, mission->rewardCount});
  }

  std::vector<int> paid;
  std::vector<ItemUnit> rewards;
};

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CLUB_MISSION_INFO) {
  using enum Net::GProtocol::ClubMissionRefusal;
  const User& user = session.user();
  const Users& users = session.peers().users;
  if (user.clubKey == 0) return session.Reply(InNoClub);
  const StandIn::Club& club = *FindClub(users, user.clubKey);
  session.Reply(
      kOK, SecondsLeftInWeek() % kSecondsInDay, SecondsLeftInWeek(),
      Counted<uint8_t>(MissionClubDailyTBL::Rows(),
                       [&](PacketWriter& out, const MissionClubData& mission) {
                         out.Write(mission.uID, uint8_t(CountToday(user, mission)), WasPaid(user, mission.uID));
                       }),
      Counted<uint8_t>(MissionClubWeeklyTBL::Rows(), [&](PacketWriter& out, const MissionClubWeeklyData& row) {
        const MissionClubData& mission = row.defaultData;
        out.Write(mission.uID, CountThisWeek(users, user.clubKey, mission), WasPaid(club, mission.uID));
      }));
}

ANSWER(PROTOCOL_TYPE::R_CLUB_MISSION_REWARD) {
  using enum Net::GProtocol::ClubMissionRefusal;
  constexpr int kUnusedBytes = 3 * 4;
  User& user = session.user();
  if (user.clubKey == 0) return session.Reply(InNoClub);
  SettleClubMissions(session);
  Claims claims;
  for (int uID : in.ReadIDs()) {
    const MissionClubData* mission = MissionClubDailyTBL::GetData(uID);
    claims.Take(mission, mission ? CountToday(user, *mission) : 0, user.Of<ClubUser>().claimed);
  }
  if (claims.paid.empty()) return session.Reply(NotToBeHad);
  ClubGain gain = Receive(session, claims.rewards);
  session.Reply(kOK, Counted<uint8_t>(claims.paid), gain.experience, gain.points, Zeros(kUnusedBytes),
                TotalsOf(*FindClub(session.peers().users, user.clubKey)), Balances(user), Units(claims.rewards));
  SendClubMarks(session.peers(), user.userKey);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_WEEKLY_MISSION_REWARD) {
  using enum Net::GProtocol::ClubMissionRefusal;
  Users& users = session.peers().users;
  int clubKey = session.user().clubKey;
  if (clubKey == 0) return session.Reply(InNoClub);
  SettleClubMissions(session);
  Claims claims;
  for (int uID : in.ReadIDs()) {
    const MissionClubData* mission = Unwrap(MissionClubWeeklyTBL::GetData(uID));
    claims.Take(mission, mission ? CountThisWeek(users, clubKey, *mission) : 0, EditClub(users, clubKey).claimed);
  }
  if (claims.paid.empty()) return session.Reply(NotToBeHad);
  ClubGain gain = Receive(session, claims.rewards);
  session.Reply(kOK, Counted<uint8_t>(claims.paid), gain.experience, gain.points, TotalsOf(*FindClub(users, clubKey)),
                Units(claims.rewards));
  TellMembers(session.peers(), clubKey, [](Session& member) { SendClubMarks(member.peers(), member.userKey); });
}

ON_DEEDS(notices) {
  const User& user = notices.user();
  if (user.clubKey == 0) return;
  for (const MissionClubData& mission : MissionClubDailyTBL::Rows()) {
    Deed deed{mission.type};
    if (notices.HasReached(deed, user.Of<Deeds>().Today(deed), mission.condition))
      notices.Send(PROTOCOL_TYPE::E_CLUB_MISSION_CHECK, mission.uID);
  }
  for (const MissionClubWeeklyData& row : MissionClubWeeklyTBL::Rows()) {
    const MissionClubData& mission = row.defaultData;
    int count = CountThisWeek(notices.session().peers().users, user.clubKey, mission);
    if (notices.HasReached(Deed{mission.type}, count, mission.condition))
      notices.Send(PROTOCOL_TYPE::E_CLUB_MISSION_CHECK, mission.uID);
  }
  SendClubMarks(notices.session().peers(), user.userKey);
}
