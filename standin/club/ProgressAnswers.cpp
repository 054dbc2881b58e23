// Attendance and donations.

#include "social/club/create/ClubDefineTBL.h"
#include "social/club/donation/DonateMessages.h"
#include "social/club/progress/AttendanceMessages.h"
#include "social/club/progress/ClubDailyGiftTBL.h"
#include "standin/Answer.h"
#include "standin/club/ClubMissions.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "standin/club/Progress.h"
#include "standin/deeds/Deeds.h"
#include "standin/modes/Week.h"

using namespace StandIn;

namespace {

// A table value of zero or less means that there is no limit. The limit itself is still allowed:
// with 1000 in the table, 1000 passes and 1001 is over.
bool IsOver(ClubDefine limit, int64_t amount) {
  double most = ClubDefineTBL::GetData(limit);
  return most > 0 && amount > most;
}

}  // namespace

// The first request of a day records the attendance and hands out the gift. A later one changes
// nothing and gets the same day's data back under `HadIt`, without the balances.
ANSWER(PROTOCOL_TYPE::R_CLUB_ATTENDANCE_RECV) {
  using enum Net::GProtocol::ClubAttendanceRefusal;
  User& user = session.user();
  if (user.clubKey == 0) return session.Reply(InNoClub);
  DateTime today = DateTime::UtcNow();
  const ClubDailyGiftData* gift = ClubDailyGiftTBL::GetReward(today.month(), today.day());
  ItemUnit reward = gift ? ItemUnit{gift->rewardItem, gift->rewardItemCount} : ItemUnit{};
  // Taken before the attendance is recorded below, because the choice of the answer at the end
  // depends on it again.
  bool isFirst = !HasAttended(user);
  // Stays empty on a repeated visit or on a day without a gift, and `writeDay` then sends it as it
  // is.
  ClubGain gain;
  if (isFirst) {
    user.Of<ClubUser>().attendedOn = DayNo();
    user.Of<ClubUser>().attendanceGifts = 0;
    if (gift) gain = Receive(session, {reward, {gift->expUID, gift->expCount}});
    SendAttendanceGifts(session);
  }
  auto writeDay = [&](PacketWriter& out) {
    int people = Count(AttendedToday(session.peers().users, user.clubKey));
    out.Write(uint8_t(today.month()), uint8_t(today.day()), uint8_t(people), reward.itemID, int(reward.itemCount),
              gain.experience, gain.points);
  };
  if (!isFirst) return session.Reply(HadIt, writeDay);
  session.Reply(kOK, writeDay, TotalsOf(*FindClub(session.peers().users, user.clubKey)), user.gold, user.cash,
                user.mileage);
  SendClubMarks(session.peers(), user.userKey);
}

ANSWER(PROTOCOL_TYPE::R_CLUB_ATTENDANCE_INFO) {
  const Users& users = session.peers().users;
  int clubKey = session.user().clubKey;
  if (clubKey == 0) return session.Reply(kInNoClub);
  session.Reply(kOK, clubKey, Counted<uint8_t>(AttendedToday(users, clubKey), [&](PacketWriter& out, int userKey) {
                  out.Write(userKey, FaceOf(users, userKey).name);
                }));
}

// One pass over the members gathers two things: what each has given in worth, for the list of
// donors, and the user's own sums in gold and cash.
ANSWER(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION_INFO) {
  const StandIn::Club* club = FindClub(session.peers().users, session.user().clubKey);
  if (!club) return session.Reply(Net::GProtocol::DonateRefusal::InNoClub);
  std::vector<std::pair<int, int64_t>> donors;
  ClubDay today, inAll;
  for (const ClubMember& member : club->members) {
    int64_t worth = 0;
    for (const auto& [dayNo, day] : member.days) {
      worth += day.worthDonated();
      // The days of other members count only towards their worth; the sums below are the user's
      // own.
      if (member.userKey != session.userKey) continue;
      inAll.donated += day.donated;
      inAll.donatedCash += day.donatedCash;
      // If the user has no entry for this day, `today` keeps its zeros.
      if (dayNo == DayNo()) today = day;
    }
    if (worth > 0) donors.emplace_back(member.userKey, worth);
  }
  session.Reply(
      kOK, club->points, club->experience, inAll.donated, inAll.donatedCash, int(today.donated), int(today.donatedCash),
      Counted<uint8_t>(donors, [](PacketWriter& out, const auto& donor) { out.Write(donor.first, donor.second); }));
}

// All checks come before the first change, so a refused donation costs nothing.
ANSWER(PROTOCOL_TYPE::R_CLUB_MONEY_DONATION) {
  using enum Net::GProtocol::DonateRefusal;
  User& user = session.user();
  int gold = in.ReadInt32(), cash = in.ReadInt32();
  if (user.clubKey == 0) return session.Reply(InNoClub);
  if (gold < 0 || cash < 0 || (gold == 0 && cash == 0)) return session.Reply(NothingGiven);
  StandIn::Club& club = EditClub(session.peers().users, user.clubKey);
  // A copy of the day's entry, which this lookup creates empty if the member has none yet, so that
  // the first donation of a day starts from zero.
  ClubDay today = club.Find(user.userKey)->days[DayNo()];
  // The limits hold for the sum of a day, not for one donation. With a limit of 5000 and 3000
  // given earlier, 2000 more passes and 2001 is refused.
  if (IsOver(ClubDefine::Donate_GoldMax, today.donated + gold) ||
      IsOver(ClubDefine::Donate_CashMax, today.donatedCash + cash))
    return session.Reply(OverDaysLimit);
  if (user.gold < gold || user.cash < cash) return session.Reply(CannotAfford);

  // The user pays before the club receives, and the reply reads the balances afterwards, so it
  // shows what is left.
  user.gold -= gold;
  user.cash -= cash;
  ClubGain gain = Donate(session.peers(), user.clubKey, user.userKey, gold, cash);
  Did(user, Deed::Donation);
  session.Reply(kOK, gold, cash, gain.points, gain.experience, user.gold, user.cash, club.points, club.experience,
                club.earnedInWeek(WeekNo()));
}
