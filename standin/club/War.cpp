/*
 * Runs the club war by the clock: which season it is, who has earned points and how the clubs
 * rank. `EarnInWar` stores the points of users in the season's `WarBook`, while those of made-up
 * members are worked out again at each query. `WarMembersOf` joins the two, and `PointsInWar` and
 * `WarRanking` build on it, so that they agree. `CurrentWar` says whether the war is open, and
 * points are added or withdrawn only while it is.
 */
#include "standin/club/War.h"

#include "social/club/war/ClubBattleDefineTBL.h"
#include "social/club/war/ClubBattlePointBonusRatioTBL.h"
#include "social/club/war/ClubBattlePointTBL.h"
#include "standin/Answer.h"
#include "standin/club/Clubs.h"
#include "standin/club/People.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"

USER_KEEPS(WarNews)
KEPT_IN_COMMON(WarBook)

namespace StandIn {
namespace {

using enum CLUB_BATTLEPOINT_TYPE;

// A season takes 7200 seconds, of which the first 6600 are open and the last 600 closed.
constexpr int kSeasonSeconds = 2 * 3600, kClosedSeconds = 600, kOpenSeconds = kSeasonSeconds - kClosedSeconds;

int PointsFor(int classID, CLUB_BATTLEPOINT_TYPE result) {
  for (const ClubBattleClassPointInfo* row : ClubBattlePointTBL::GetPointList(classID)) {
    if (row->pointType == ToInt(result)) return row->pointValue;
  }
  return 0;
}

/// A made-up member plays up to two matches in a season, each at a time of its own. Matches before the member joined
/// don't count.
int64_t MadeUpPoints(const ClubMember& member, int season, int secondsPlayed) {
  // `kDraws` is 5: one draw for the number of matches and two for each of up to two matches.
  // Season 3 thus uses the kinds 15 to 19 and season 4 starts at 20, so no two seasons share a
  // draw.
  constexpr int kLowestClass = 1, kMostMatches = 2, kDraws = 1 + 2 * kMostMatches;
  constexpr std::array kResults{T_Win, T_Draw, T_Lose};
  int64_t points = 0;
  int userKey = member.userKey;
  // Counted from the start of the season, and negative for those who joined before it. Season 3
  // starts at second 14400; for a member who joined at 15000 this is 600, and a match at second
  // 500 doesn't count.
  double joined = SinceFirstWeek(member.joined).totalSeconds() - (season - 1.) * kSeasonSeconds;
  int kind = season * kDraws, matches = Draw(userKey, kind, kMostMatches + 1);
  for (int match = 0; match < matches; ++match) {
    int second = Draw(userKey, ++kind, kOpenSeconds), result = Draw(userKey, ++kind, Count(kResults));
    if (second >= joined && second < secondsPlayed) points += PointsFor(kLowestClass, kResults[result]);
  }
  return points;
}

}  // namespace

// Seasons are numbered from 1. At second 20000, 20000 / 7200 gives 2, so it is season 3, which is
// 5600 seconds old and has 1000 left. At second 21200 it is 6800 seconds old, and the negative
// rest becomes 0, which means closed.
WarSeason CurrentWar(const Users& users) {
  auto seconds = static_cast<int64_t>(SinceFirstWeek().totalSeconds());
  WarSeason war{.no = static_cast<int>(seconds / kSeasonSeconds) + 1};
  const WarBook* book = users.CommonsOf<WarBook>().Find(war.no);
  if (!book || !book->isEnded) war.secondsLeft = std::max(0, static_cast<int>(kOpenSeconds - seconds % kSeasonSeconds));
  return war;
}

// The mark belongs to this season's number only, so the next season opens by the clock as usual.
void EndWar(Users& users) { users.CommonsOf<WarBook>().Edit(CurrentWar(users).no).isEnded = true; }

std::vector<WarMember> WarMembersOf(const Users& users, int clubKey, int season) {
  std::vector<WarMember> earners;
  if (const WarBook* book = users.CommonsOf<WarBook>().Find(season)) {
    auto people = book->earned.find(clubKey);
    if (people != book->earned.end()) {
      for (auto [userKey, points] : people->second) earners.push_back({userKey, points});
    }
  }
  WarSeason now = CurrentWar(users);
  // Once a season has ended, also early by `EndWar`, the made-up members are credited with the
  // whole open time. With 1000 seconds left, they have played 5600.
  int secondsPlayed = now.HasEnded(season) ? kOpenSeconds : kOpenSeconds - now.secondsLeft;
  const Club* club = FindClub(users, clubKey);
  for (const ClubMember& member : club ? club->members : std::vector<ClubMember>()) {
    // Users get 0 here because their points were already taken from the book above.
    int64_t points = IsPerson(member.userKey) ? 0 : MadeUpPoints(member, season, secondsPlayed);
    if (points > 0) earners.push_back({member.userKey, points});
  }
  // The sort is stable, so on equal points users stay ahead of made-up members.
  std::ranges::stable_sort(earners, std::greater(), &WarMember::points);
  return earners;
}

int64_t PointsInWar(const Users& users, int userKey, int clubKey, int season) {
  std::vector<WarMember> earners = WarMembersOf(users, clubKey, season);
  const WarMember* own = FindIf(earners, [&](const WarMember& member) { return member.userKey == userKey; });
  return own ? own->points : 0;
}

std::vector<WarClub> WarRanking(const Users& users, int season) {
  constexpr int kPercent = 100;
  std::vector<WarClub> clubs;
  for (const auto& [key, club] : AllClubs(users)) {
    // This goes by the present number of members, also when an earlier season is asked for.
    if (!HasEnteredWar(users, key)) continue;
    int64_t earned = 0;
    std::vector<WarMember> earners = WarMembersOf(users, key, season);
    for (const WarMember& member : earners) earned += member.points;
    auto ratio = static_cast<int64_t>(ClubBattlePointBonusRatioTBL::GetData(Count(earners)));
    // The ratio is a percentage, and the division drops fractions: 210 points at a ratio of 15
    // give a bonus of 31 and a total of 241.
    int64_t bonus = earned * ratio / kPercent;
    clubs.push_back({.clubKey = key, .tookPart = Count(earners), .total = earned + bonus, .bonus = bonus});
  }
  std::ranges::stable_sort(clubs, std::greater(), &WarClub::total);
  return clubs;
}

bool HasEnteredWar(const Users& users, int clubKey) {
  const Club* club = FindClub(users, clubKey);
  return club && Count(club->members) >= static_cast<int>(ClubBattleDefineTBL::GetData(ClubBattleDefine::Join_Members));
}

bool CountsInWar(const Users& users, int userKey, const MatchRules& rules) {
  return IsPerson(userKey) && rules.mode() == Versus::eModeType::Action && CurrentWar(users).isOpen() &&
         HasEnteredWar(users, users.all().at(userKey).clubKey);
}

int64_t EarnInWar(Users& users, int userKey, const MatchRules& rules, int classID, Versus::MatchPoint::Result result) {
  using Result = Versus::MatchPoint::Result;
  if (!CountsInWar(users, userKey, rules)) return 0;
  int points = PointsFor(classID, result == Result::Win ? T_Win : result == Result::Draw ? T_Draw : T_Lose);
  User& user = users.Edit(userKey);
  int season = CurrentWar(users).no, clubKey = user.clubKey;
  // The points go to three places: the season's book for the ranking, the user's list of unpaid
  // seasons, and the member's day in the club.
  users.CommonsOf<WarBook>().Edit(season).earned[clubKey][userKey] += points;
  // After a change of club within a season, the later club replaces the earlier one here, while
  // the book keeps the points of both.
  user.Of<WarNews>().unpaid[season] = clubKey;
  EditClub(users, clubKey).Find(userKey)->days[DayNo()].earned += points;
  return points;
}

void WithdrawFromWar(Users& users, int clubKey) {
  WarSeason war = CurrentWar(users);
  const WarBook* book = users.CommonsOf<WarBook>().Find(war.no);
  // Only the open season is cleared; the points of a season that has ended stay in its book.
  if (war.isOpen() && book && book->earned.contains(clubKey))
    users.CommonsOf<WarBook>().Edit(war.no).earned.erase(clubKey);
}

std::function<void(PacketWriter&)> LastWarOf(const Users& users, const User& user) {
  // The function holds references, so `users` and `user` must outlive it.
  return [&](PacketWriter& out) {
    constexpr uint8_t kUnused = 0;
    WarSeason war = CurrentWar(users);
    // While season 7 is open, the last one is 6; once 7 is closed, it is 7 itself.
    int last = war.isOpen() ? war.no - 1 : war.no;
    bool isPaid = !user.Of<WarNews>().unpaid.contains(last);
    out.Write(war.no, last, PointsInWar(users, user.userKey, user.clubKey, last), isPaid, kUnused);
  };
}

}  // namespace StandIn
