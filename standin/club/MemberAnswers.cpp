// Who is in a club, and what its officers do with them.

#include "social/club/create/ClubDefineTBL.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "social/club/members/MemberMessages.h"
#include "standin/Answer.h"
#include "standin/Seconds.h"
#include "standin/club/ClubMissions.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "standin/club/Talk.h"
#include "standin/friends/Friends.h"
#include "standin/modes/Week.h"

using namespace StandIn;
using FeedType = NewsFeeds::FeedType;

namespace {

constexpr uint8_t kDivision = 0;

/// How long the member has been away; 0 while they are online.
int SecondsAway(Peers& peers, const ClubMember& member) {
  if (!IsPerson(member.userKey)) return StandIn::SecondsAway(member.userKey);
  return peers.game.SessionOf(member.userKey) ? 0 : std::max(1, SecondsSince(member.lastSeen));
}

ClubMemberLevel RankBelowManager(const StandIn::Club& club) {
  using enum ClubMemberLevel;
  return club.HasRoomFor(HeadCoach) ? HeadCoach : club.HasRoomFor(Coach) ? Coach : Athlete;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CLUB_MEMBER_LIST) {
  Peers& peers = session.peers();
  int clubKey = in.ReadInt32();
  const StandIn::Club* club = FindClub(peers.users, clubKey);
  if (!club) return session.Reply(Net::GProtocol::MemberListRefusal::NoSuchClub);
  session.Reply(kOK, clubKey, Counted<uint8_t>(club->members, [&](PacketWriter& out, const ClubMember& member) {
                  Face face = FaceOf(peers.users, member.userKey);
                  int away = SecondsAway(peers, member);
                  out.Write(member.userKey, kDivision, face.name, face.teamNo, uint8_t(member.rank), face.nation,
                            member.earned(), member.earnedInWeek(WeekNo()), SecondsSince(member.joined), away == 0,
                            away, face.teamPower);
                }));
}

ANSWER(PROTOCOL_TYPE::R_CLUB_MEMBER_INFO) {
  using enum Net::GProtocol::MemberInfoRefusal;
  Peers& peers = session.peers();
  int userKey = in.ReadInt32();
  const StandIn::Club* club = FindClub(peers.users, session.user().clubKey);
  const ClubMember* member = club ? club->Find(userKey) : nullptr;
  if (!club) return session.Reply(InNoClub);
  if (!member) return session.Reply(HasLeft, userKey);
  Face face = FaceOf(peers.users, userKey);
  // Only the days of this week and of last week are sent, because the client counts every day before this week as one
  // of last week.
  std::map<int, ClubDay> latest = member->days;
  latest.erase(latest.begin(), latest.lower_bound((WeekNo() - 2) * kDaysInWeek));
  auto writeDay = [](PacketWriter& out, const auto& entry) {
    const auto& [dayNo, day] = entry;
    DateTime date = DateTime(2024, 1, 1) + TimeSpan::FromDays(dayNo);
    out.Write(date.year() * 10000 + date.month() * 100 + date.day(), dayNo / kDaysInWeek + 1, day.earned,
              day.worthDonated());
  };
  session.Reply(kOK, WeekNo(), BondOf(peers.users, session.userKey, userKey) == Bond::Friends, userKey, kDivision,
                face.name, face.teamNo, uint8_t(member->rank), face.nation, member->earned(),
                SecondsSince(member->joined), SecondsAway(peers, *member), Counted<uint8_t>(latest, writeDay));
}

ANSWER(PROTOCOL_TYPE::R_CLUB_MEMBER_SYNC) {
  const StandIn::Club* club = FindClub(session.peers().users, session.user().clubKey);
  if (!club) return session.Reply(kRefused);
  session.Reply(kOK, Counted<uint8_t>(club->members, [](PacketWriter& out, const ClubMember& member) {
                  out.Write(member.userKey, uint8_t(member.rank));
                }));
}

ANSWER(PROTOCOL_TYPE::R_CLUB_MEMBER_LEVEL_CHANGE) {
  using enum Net::GProtocol::MemberLevelRefusal;
  Users& users = session.peers().users;
  int claimed = in.ReadByte(), userKey = in.ReadInt32();
  auto rank = in.ReadEnum<ClubMemberLevel>();
  const StandIn::Club* club = FindClub(users, session.user().clubKey);
  const ClubMember *officer = club ? club->Find(session.userKey) : nullptr,
                   *member = club ? club->Find(userKey) : nullptr;
  if (!officer) return session.Reply(InNoClub);
  if (!member) return session.Reply(HasLeft, userKey);
  if (ToInt(officer->rank) != claimed) return session.Reply(RankOutOfDate);
  bool handsOver = rank == ClubMemberLevel::Manager && officer->rank == ClubMemberLevel::Manager;
  if (!ClubAuthorityTBL::IsAuthority(officer->rank, ClubAuthority::isModifyAuth) || officer->rank >= member->rank ||
      rank == ClubMemberLevel::None || (!handsOver && (rank < officer->rank || !club->HasRoomFor(rank))))
    return session.Reply(NoRight);

  StandIn::Club& changed = EditClub(users, session.user().clubKey);
  changed.Find(userKey)->rank = rank;
  if (handsOver) changed.Find(session.userKey)->rank = RankBelowManager(changed);
  session.Reply(kOK, userKey, uint8_t(changed.Find(session.userKey)->rank), uint8_t(rank));
  TellNews(session.peers(), session.user().clubKey, FeedType::MemberLevel, userKey, 0, ToInt(rank));
}

ANSWER(PROTOCOL_TYPE::R_CLUB_QUIT) {
  using enum Net::GProtocol::QuitRefusal;
  Peers& peers = session.peers();
  int clubKey = session.user().clubKey;
  const StandIn::Club* club = FindClub(peers.users, clubKey);
  const ClubMember* member = club ? club->Find(session.userKey) : nullptr;
  if (!member) return session.Reply(InNoClub);
  if (member->rank == ClubMemberLevel::Manager && Count(club->members) > 1) return session.Reply(HandOverFirst);
  TimeSpan shortestStay = TimeSpan::FromMinutes(ClubDefineTBL::GetData(ClubDefine::LeaveWaitTime));
  if (DateTime::UtcNow() - member->joined < shortestStay) return session.Reply(JoinedLately);
  Leave(peers.users, session.userKey, clubKey);
  session.Reply(kOK);
  SendClubMarks(peers, session.userKey);
  TellMembers(peers, clubKey,
              [&](Session& other) { other.Send(PROTOCOL_TYPE_CX::E_CLUB_OTHER_MEMBER_EXPEL, session.userKey); });
  TellNews(peers, clubKey, FeedType::Member, session.userKey, kHasLeft);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_MEMBER_EXPEL) {
  using enum Net::GProtocol::ExpelRefusal;
  Peers& peers = session.peers();
  int userKey = in.ReadInt32(), claimed = in.ReadByte(), clubKey = session.user().clubKey;
  const StandIn::Club* club = FindClub(peers.users, clubKey);
  const ClubMember *officer = club ? club->Find(session.userKey) : nullptr,
                   *member = club ? club->Find(userKey) : nullptr;
  auto price = static_cast<int64_t>(ClubDefineTBL::GetData(ClubDefine::DailyKick_CP));
  if (!officer) return session.Reply(InNoClub);
  if (ToInt(officer->rank) != claimed) return session.Reply(RankOutOfDate);
  if (!member) return session.Reply(HasLeft);
  if (!ClubAuthorityTBL::IsAuthority(officer->rank, ClubAuthority::isWithdraw) || officer->rank >= member->rank)
    return session.Reply(NoRight);
  int today = club->expelledOnDay == DayNo() ? club->expelledToday : 0;
  if (today >= int(ClubDefineTBL::GetData(ClubDefine::DailyKickMax))) return session.Reply(OverDaysLimit);
  if (club->points < price) return session.Reply(TooFewPoints);

  StandIn::Club& changed = EditClub(peers.users, clubKey);
  changed.expelledOnDay = DayNo();
  changed.expelledToday = today + 1;
  changed.points -= price;
  Leave(peers.users, userKey, clubKey);
  session.Reply(kOK, userKey, changed.points);
  if (Session* his = peers.game.SessionOf(userKey)) his->Send(PROTOCOL_TYPE::E_CLUB_EXPELLED, clubKey);
  SendClubMarks(peers, userKey);
  TellMembers(
      peers, clubKey, [&](Session& other) { other.Send(PROTOCOL_TYPE_CX::E_CLUB_OTHER_MEMBER_EXPEL, userKey); },
      session.userKey);
  TellNews(peers, clubKey, FeedType::Member, userKey, kWasExpelled);
}
