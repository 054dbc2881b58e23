#include "standin/club/Progress.h"

#include "social/club/donation/ClubDonateTBL.h"
#include "social/club/progress/ClubAddDailyGiftTBL.h"
#include "social/club/progress/ClubLevelUpTBL.h"
#include "standin/Answer.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "standin/club/Talk.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"

namespace StandIn {
namespace {

constexpr int kExperienceItem = 5, kPointsItem = 6;

/// Gives the club its part of the rewards, and leaves the user's part in the list.
ClubGain EarnFrom(Session& session, std::vector<ItemUnit>& rewards) {
  ClubGain gain;
  std::erase_if(rewards, [&](const ItemUnit& reward) {
    int count = static_cast<int>(reward.itemCount);
    if (reward.itemID == kExperienceItem) gain.experience += count;
    if (reward.itemID == kPointsItem) gain.points += count;
    return reward.itemID == kExperienceItem || reward.itemID == kPointsItem;
  });
  Earn(session.peers(), session.user().clubKey, session.userKey, gain);
  return gain;
}

}  // namespace

void Earn(Peers& peers, int clubKey, int userKey, ClubGain gain) {
  Club& club = EditClub(peers.users, clubKey);
  int before = club.level();
  club.experience += gain.experience;
  club.points += gain.points;
  club.Find(userKey)->days[DayNo()].earned += gain.experience;
  for (int level = before + 1; level <= club.level(); ++level) {
    const ClubLevelUpData* row = ClubLevelUpTBL::Find(level);
    if (row && row->reward.itemID == kPointsItem) club.points += row->reward.itemCount;
  }
  if (club.level() == before) return;
  TellMembers(peers, clubKey, [&](Session& member) {
    member.Send(PROTOCOL_TYPE_CX::E_CLUB_LEVEL_UP, clubKey, uint8_t(club.level()), club.experience,
                club.earnedInWeek(WeekNo()), club.points, uint8_t(Count(club.members)), uint8_t(club.room()));
  });
  TellNews(peers, clubKey, NewsFeeds::FeedType::ClubLevelUp, userKey, club.level());
}

ClubGain WorthOf(int currency, int amount) {
  const ClubDonateData* first = ClubDonateTBL::GetMoneyData(currency);
  if (!first) return {};
  int units = amount / first->unit;
  return {.experience = units * first->rewardValue1, .points = units * first->rewardValue2};
}

ClubGain Donate(Peers& peers, int clubKey, int userKey, int gold, int cash) {
  ClubDay& day = EditClub(peers.users, clubKey).Find(userKey)->days[DayNo()];
  day.donated += gold;
  day.donatedCash += cash;
  ClubGain byGold = WorthOf(ClubDonateTBL::kGold, gold), byCash = WorthOf(ClubDonateTBL::kCash, cash);
  ClubGain gain{byGold.experience + byCash.experience, byGold.points + byCash.points};
  Earn(peers, clubKey, userKey, gain);
  TellNews(peers, clubKey, NewsFeeds::FeedType::Donate, userKey, gold, cash);
  return gain;
}

ClubGain Receive(Session& session, const std::vector<ItemUnit>& rewards) {
  std::vector<ItemUnit> own = rewards;
  ClubGain gain = EarnFrom(session, own);
  Pay(session, own, MailKind::Mission);
  return gain;
}

void ReceiveUntold(Session& session, const std::vector<ItemUnit>& rewards) {
  std::vector<ItemUnit> own = rewards;
  EarnFrom(session, own);
  for (ItemUnit reward : own) SendMail(session.user(), reward, MailKind::Mission);
}

std::function<void(PacketWriter&)> TotalsOf(const Club& club) {
  return [&club](PacketWriter& out) { out.Write(club.experience, club.earnedInWeek(WeekNo()), club.points); };
}

bool HasAttended(const User& user) { return user.Of<ClubUser>().attendedOn == DayNo(); }

/// Lists the members who checked in on that day. Only the latest check-in of each user is known, so those who checked
/// in on a later day are counted, too.
static std::vector<int> AttendedOn(const Users& users, int clubKey, int day) {
  constexpr int kHours = 24, kAbsentEvery = 4;
  std::vector<int> attended;
  int hour = day == DayNo() ? SinceFirstWeek().hours() : kHours;
  for (const ClubMember& member : FindClub(users, clubKey)->members) {
    int key = member.userKey;
    bool isHere = IsPerson(key) ? users.all().at(key).Of<ClubUser>().attendedOn >= day
                                : (key + day) % kAbsentEvery != 0 && (key * 7 + day * 5) % kHours <= hour;
    if (isHere && DayNo(member.joined) <= day) attended.push_back(key);
  }
  return attended;
}

std::vector<int> AttendedToday(const Users& users, int clubKey) { return AttendedOn(users, clubKey, DayNo()); }

void SendAttendanceGifts(Session& session) {
  User& user = session.user();
  int day = user.Of<ClubUser>().attendedOn;
  int& had = user.Of<ClubUser>().attendanceGifts;
  const Club* club = FindClub(session.peers().users, user.clubKey);
  if (!club || DayNo(club->Find(user.userKey)->joined) > day) return;
  int people = Count(AttendedOn(session.peers().users, user.clubKey, day));
  std::vector<ClubAddDailyGiftData> gifts = ClubAddDailyGiftTBL::Rows();
  std::ranges::sort(gifts, {}, &ClubAddDailyGiftData::personCount);
  for (; HasIndex(gifts, had) && gifts[had].personCount <= people; ++had) {
    SendMail(user, ItemUnit{gifts[had].rewardItem, gifts[had].rewardItemCount}, MailKind::Login);
    if (day == DayNo())
      TellNews(session.peers(), user.clubKey, NewsFeeds::FeedType::Attendance, user.userKey, gifts[had].personCount);
  }
  // Once the day is over, no further gifts follow for it.
  if (day < DayNo()) had = Count(gifts);
}

}  // namespace StandIn
