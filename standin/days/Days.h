#pragma once

#include "standin/keeping/Kept.h"

class PacketWriter;

namespace StandIn {

class Peers;
class Session;
class User;

/// Which programme of gifts and missions a user has. The programme's tables use these numbers.
enum ProgrammeCase : int { kNoProgramme, kNewUser, kReturningUser };

/// The days on which the user was online. A day counts once they take its gift.
struct Days {
  struct Gifts {
    bool hasTodays() const;
    void Take();

    int taken = 0, lastDay = 0;
    KEPT(taken, lastDay)
  };

  /// The gifts of this month, those for every login, and those of the programme for new and returning users.
  Gifts calendar, logins, programme;
  /// The gifts of the two attendance events, and the days on which those events began; see `EventDays.h`.
  std::array<Gifts, 2> events;
  std::array<int, 2> eventNos{};
  int month = 0, inARow = 0;
  /// The day on which the user began to play, or came back after a long time; the programme runs from there.
  int firstDay = 0, userCase = kNewUser;
  /// The latest day of which the client was told, and the latest one whose news it has shown.
  int toldDay = 0, greetedDay = 0;
  KEPT(calendar, logins, programme, events, eventNos, month, inARow, firstDay, userCase, toldDay, greetedDay)
};

/// The user's days, brought up to date.
Days& DaysOf(User& user);
/// Whether the programme's missions and offers are still open to the user.
bool HasProgramme(User& user);
/// Whether the user can still get gifts of the programme, one a day.
bool HasProgrammeGifts(User& user);
/// How many days of this month are left. Today counts until the user has taken its gift.
int DaysLeft(User& user);

/// Pays the user what their monthly passes from the shop bring today, the rewards that they earned on past days and did
/// not claim, and the club's gifts for their latest check-in.
void PayForPastDays(Session& session);

// Parts of the messages at the login and at the start of a day.
void WriteCalendar(PacketWriter& out);
void WriteProgramme(PacketWriter& out, User& user);
void SendDay(Session& session);

/// What the marks on the menu's buttons count, by `NoticeType`: today's gifts, and the day's free spin of the roulette.
std::map<int, int> DayMarks(User& user);

/// From this call on, everybody who is signed in is told of each new day. The date is checked every second, because
/// tests move the clock.
void WatchMidnight(Peers& peers, int day);
/// Tells a user who has reconnected of the day that has begun meanwhile; with `hasMissedNews` also if they were told
/// before.
void TellOfMissedDay(Session& session, bool hasMissedNews);

}  // namespace StandIn
