#include "standin/club/ClubMissions.h"

#include "social/club/members/ClubAuthorityTBL.h"
#include "social/missions/tables/MissionClubDailyTBL.h"
#include "social/missions/tables/MissionClubWeeklyTBL.h"
#include "standin/Answer.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "standin/club/Progress.h"
#include "standin/deeds/Deeds.h"
#include "standin/menu/Marks.h"
#include "standin/modes/Week.h"
#include "ui/notice/NoticeMarkManager.h"

namespace StandIn {

static bool AnswersRequests(const ClubMember& member) {
  return ClubAuthorityTBL::IsAuthority(member.rank, ClubAuthority::isJoinConfirm);
}

int CountToday(const User& user, const MissionClubData& mission) {
  return std::min(user.Of<Deeds>().Today(Deed(mission.type)), mission.condition);
}

static int CountInWeek(int weekNo, const Users& users, const Club& club, const MissionClubData& mission) {
  constexpr int kMostInWeek = 20, kSecondsInWeek = kDaysInWeek * 86400;
  int secondsGone = weekNo == WeekNo() ? kSecondsInWeek - SecondsLeftInWeek() : kSecondsInWeek;
  int count = 0;
  for (const ClubMember& member : club.members) {
    int key = member.userKey;
    if (IsPerson(key)) {
      count += users.all().at(key).Of<Deeds>().InWeek(weekNo, Deed(mission.type));
    } else {
      int64_t inWeek = (key * 7 + weekNo) % kMostInWeek;
      count += static_cast<int>(inWeek * secondsGone / kSecondsInWeek);
    }
  }
  return count;
}

int CountThisWeek(const Users& users, int clubKey, const MissionClubData& mission) {
  return CountInWeek(WeekNo(), users, *FindClub(users, clubKey), mission);
}

bool WasPaid(const User& user, int missionID) {
  const ClubUser& member = user.Of<ClubUser>();
  return member.claimedOn == DayNo() && member.claimed.contains(missionID);
}

bool WasPaid(const Club& club, int missionID) {
  return club.claimedInWeek == WeekNo() && club.claimed.contains(missionID);
}

void SettleClubMissions(Session& session) {
  User& user = session.user();
  Users& users = session.peers().users;
  std::vector<ItemUnit> rewards;
  auto settle = [&](const MissionClubData& mission, int count, const std::set<int>& claimed) {
    if (count < mission.condition || claimed.contains(mission.uID)) return;
    rewards.push_back({mission.expUID, mission.expCount});
    rewards.push_back({mission.rewardUID, mission.rewardCount});
  };

  ClubUser& member = user.Of<ClubUser>();
  if (int day = std::exchange(member.claimedOn, DayNo()); day != DayNo()) {
    std::set<int> claimed = std::exchange(member.claimed, {});
    for (const MissionClubData& mission : MissionClubDailyTBL::Rows())
      settle(mission, user.Of<Deeds>().On(day, Deed(mission.type)), claimed);
  }
  if (user.clubKey == 0) return;
  if (int week = FindClub(users, user.clubKey)->claimedInWeek; week != WeekNo()) {
    Club& club = EditClub(users, user.clubKey);
    club.claimedInWeek = WeekNo();
    std::set<int> claimed = std::exchange(club.claimed, {});
    for (const MissionClubWeeklyData& row : MissionClubWeeklyTBL::Rows())
      settle(row.defaultData, week == 0 ? 0 : CountInWeek(week, users, club, row.defaultData), claimed);
  }
  if (!rewards.empty()) ReceiveUntold(session, rewards);
}

int RewardsOfTheWeek(const Users& users, int clubKey) {
  const Club* club = FindClub(users, clubKey);
  return static_cast<int>(std::ranges::count_if(MissionClubWeeklyTBL::Rows(), [&](const MissionClubWeeklyData& row) {
    const MissionClubData& mission = row.defaultData;
    return club && !WasPaid(*club, mission.uID) && CountThisWeek(users, clubKey, mission) >= mission.condition;
  }));
}

std::map<int, int> ClubMarks(const Users& users, const User& user) {
  using enum NoticeType;
  std::map<int, int> marks{{ToInt(ClubAttendance), 0}, {ToInt(ClubDailyMission), 0}, {ToInt(ClubInvite), 0}};
  if (user.clubKey == 0) {
    for (const auto& [key, club] : AllClubs(users)) marks[ToInt(ClubInvite)] += Contains(club.invited, user.userKey);
    return marks;
  }
  const Club& club = *FindClub(users, user.clubKey);
  if (AnswersRequests(*club.Find(user.userKey))) marks[ToInt(ClubInvite)] = Count(club.applicants);
  marks[ToInt(ClubAttendance)] = !HasAttended(user);
  for (const MissionClubData& mission : MissionClubDailyTBL::Rows())
    marks[ToInt(ClubDailyMission)] += !WasPaid(user, mission.uID) && CountToday(user, mission) == mission.condition;
  return marks;
}

void SendClubMarks(Peers& peers, int userKey) {
  Session *game = peers.game.SessionOf(userKey), *club = peers.club.SessionOf(userKey);
  if (game) SendMarks(*game, ClubMarks(peers.users, game->user()));
  if (club) {
    club->Send(PROTOCOL_TYPE_CX::E_CLUB_REDBEAN_UPDATE, uint8_t(ClubNoticeType::ClubWeeklyMission),
               int16_t(RewardsOfTheWeek(peers.users, club->user().clubKey)));
  }
}

void SendMarksToOfficers(Peers& peers, int clubKey) {
  const Club* club = FindClub(peers.users, clubKey);
  for (const ClubMember& member : club ? club->members : std::vector<ClubMember>()) {
    if (AnswersRequests(member)) SendClubMarks(peers, member.userKey);
  }
}

}  // namespace StandIn
