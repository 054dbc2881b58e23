#pragma once

#include "modes/versus/records/History.h"
#include "standin/Users.h"
#include "standin/live/Fixture.h"

// The club war, in which clubs compete by the points that their members earn in matches. Its seasons last two hours by
// the clock, and the last ten minutes of each are closed.
namespace StandIn {

struct WarSeason {
  bool isOpen() const { return secondsLeft > 0; }
  bool HasEnded(int season) const { return season < no || (season == no && !isOpen()); }

  int no = 0, secondsLeft = 0;
};
WarSeason CurrentWar(const Users& users);
/// Closes the current season early.
void EndWar(Users& users);

/// What users have earned in one season; it is kept under the season's number. The points of made-up members are not
/// kept, but worked out from the clock.
struct WarBook {
  /// Points by club and user; they stay with the club for which they were earned.
  std::map<int, std::map<int, int64_t>> earned;
  bool isEnded = false;
  KEPT(earned, isEnded)
};

/// What the user has yet to receive from the war, and what they have seen of it.
struct WarNews {
  /// For each season whose reward waits, the club for which the user played last.
  std::map<int, int> unpaid;
  /// The latest season whose result the user has seen.
  int seenResult = 0;
  KEPT(unpaid, seenResult)
};

struct WarMember {
  int userKey = 0;
  int64_t points = 0;
};
/// Those who have earned something for the club, the best first; some may have left it.
std::vector<WarMember> WarMembersOf(const Users& users, int clubKey, int season);
int64_t PointsInWar(const Users& users, int userKey, int clubKey, int season);

struct WarClub {
  int clubKey = 0, tookPart = 0;
  /// `bonus` depends on how many members have taken part; `total` includes it.
  int64_t total = 0, bonus = 0;
};
/// All clubs that take part, the best first.
std::vector<WarClub> WarRanking(const Users& users, int season);
bool HasEnteredWar(const Users& users, int clubKey);

/// True if a match of that user brings their club points.
bool CountsInWar(const Users& users, int userKey, const MatchRules& rules);
/// Gives the user and their club the points of a match, and returns them.
int64_t EarnInWar(Users& users, int userKey, const MatchRules& rules, int classID, Versus::MatchPoint::Result result);

/// Deletes the points of a club that is gone, because another one can get its key.
void WithdrawFromWar(Users& users, int clubKey);

/// Writes how the last season has ended for the user, as part of the login.
std::function<void(PacketWriter&)> LastWarOf(const Users& users, const User& user);

}  // namespace StandIn
