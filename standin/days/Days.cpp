#include "standin/days/Days.h"

#include "social/attendance/DailyData.h"
#include "social/attendance/NewDailyGiftTBL.h"
#include "social/missions/tables/MissionNewPlayerTBL.h"
#include "standin/Answer.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/menu/Marks.h"
#include "standin/modes/Week.h"
#include "ui/notice/NoticeMarkManager.h"

USER_KEEPS(Days)

namespace StandIn {
namespace {

constexpr uint8_t kNoUser = 0, kNewUser = 1, kTerm = 1;
constexpr int kProgrammeDays = 7;

int SecondsLeftInProgramme(User& user) {
  TimeSpan end = TimeSpan::FromDays(DaysOf(user).firstDay + kProgrammeDays);
  return std::max(0, TruncToInt((end - SinceFirstWeek()).totalSeconds()));
}

}  // namespace

bool Days::Gifts::hasTodays() const { return lastDay == DayNo(); }

void Days::Gifts::Take() {
  ++taken;
  lastDay = DayNo();
}

Days& DaysOf(User& user) {
  Days& days = user.Of<Days>();
  DateTime now = DateTime::UtcNow();
  if (days.firstDay == 0) days.firstDay = DayNo();
  int month = now.year() * 12 + now.month();
  if (std::exchange(days.month, month) != month) days.calendar.taken = 0;
  if (days.logins.lastDay < DayNo() - 1) days.inARow = 0;
  return days;
}

bool HasProgramme(User& user) { return SecondsLeftInProgramme(user) > 0; }

int DaysLeft(User& user) {
  DateTime today = DateTime::UtcNow().date();
  DateTime next = today.month() == 12 ? DateTime(today.year() + 1, 1, 1) : DateTime(today.year(), today.month() + 1, 1);
  return (next - today).days() - DaysOf(user).calendar.hasTodays();
}

void WriteCalendar(PacketWriter& out) {
  DateTime now = DateTime::UtcNow();
  out.Write(uint8_t(now.month()), uint8_t(std::min(now.day(), DailyCheckDefine::MAX_CHECK_DAY)));
}

void WriteProgramme(PacketWriter& out, User& user) {
  // Partial: until its board opens, the missions of the programme count as done.
  uint8_t missions = MissionNewPlayerTBL::GetCount(kNewUser, user.teamNo, kTerm);
  out.Write(HasProgramme(user) ? kNewUser : kNoUser, kTerm, uint8_t(DaysOf(user).programme.taken), /*mission*/ missions,
            /*cleared*/ 0, /*rewards*/ missions, SecondsLeftInProgramme(user));
}

void SendDay(Session& session) {
  constexpr int kNoEvent = -1;
  constexpr uint8_t kNone = 0;
  User& user = session.user();
  Days& days = DaysOf(user);
  int today = DayNo();
  bool isNews = std::exchange(days.toldDay, today) != today;
  session.Send(
      PROTOCOL_TYPE::E_DAILY_UPDATE, isNews, &WriteCalendar,
      /*resets mileage*/ false, uint8_t(days.calendar.taken), [&](PacketWriter& out) { WriteProgramme(out, user); },
      days.logins.taken, days.inARow, kNoEvent, 0.0, kNoEvent, 0.0, double(DaysLeft(user)), /*events attended*/ false,
      false, /*banners*/ kNone, /*first login*/ days.greetedDay != today);
}

std::map<int, int> DayMarks(User& user) {
  const Days& days = DaysOf(user);
  using enum NoticeType;
  bool hasCalendar = !days.calendar.hasTodays() && days.calendar.taken < DailyCheckDefine::MAX_CHECK_DAY;
  bool hasProgramme = HasProgramme(user) && !days.programme.hasTodays();
  return {{ToInt(Attendance), hasCalendar},
          {ToInt(Accumulate_Attendance), !days.logins.hasTodays()},
          {ToInt(NewDailyAttend), hasProgramme}};
}

/// Tells everybody who is signed in.
static void BeginDay(Peers& peers) {
  for (const auto& [key, known] : peers.users.all()) {
    Session* session = known.hasTeam() ? peers.game.SessionOf(key) : nullptr;
    if (!session) continue;
    SendMarks(*session, DayMarks(session->user()));
    SendDay(*session);
  }
}

void WatchMidnight(Peers& peers, int day) {
  peers.After(TimeSpan::FromSeconds(1), [&peers, day] {
    int today = DayNo();
    if (today != day) BeginDay(peers);
    WatchMidnight(peers, today);
  });
}

}  // namespace StandIn
