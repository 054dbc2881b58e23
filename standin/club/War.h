#pragma once

#include "modes/versus/records/History.h"
#include "standin/Users.h"
#include "standin/live/Fixture.h"

// The club war: seasons of two hours by the clock, the last ten minutes of which are closed.
namespace StandIn {

struct WarSeason {
  bool isOpen() const { return secondsLeft > 0; }
  bool HasEnded(int season) const { return season < no || (season == no && !isOpen()); }

  int no = 0, secondsLeft = 0;
};
WarSeason CurrentWar(const Users& users);
/// Before its time.
void EndWar(Users& users);

/// What people have earned in one season, under its number. Made-up members play by the clock.
struct WarBook {
  /// By club and user: the points stay with the club for which they were earned.
  std::map<int, std::map<int, int64_t>> earned;
  bool isEnded = false;
  KEPT(earned, isEnded)
};

/// What a user has still to hear of the war.
struct WarNews {
  /// The club for which he has played last in each season that is not paid yet.
  std::map<int, int> unpaid;
  /// The season whose result he has seen last.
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
  /// With the bonus.
  int64_t total = 0, bonus = 0;
};
/// All clubs that take part, the best first.
std::vector<WarClub> WarRanking(const Users& users, int season);
bool HasEnteredWar(const Users& users, int clubKey);

/// Whether a match of that user brings his club points.
bool CountsInWar(const Users& users, int userKey, const MatchRules& rules);
/// Gives the points to him and his club.
int64_t EarnInWar(Users& users, int userKey, const MatchRules& rules, int classID, Versus::MatchPoint::Result result);

/// At his login: how the last season has ended for him.
std::function<void(PacketWriter&)> LastWarOf(const Users& users, const User& user);

}  // namespace StandIn
