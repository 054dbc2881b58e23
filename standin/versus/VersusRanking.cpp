#include "standin/versus/VersusRanking.h"

#include <random>

#include "modes/versus/VersusUtility.h"
#include "standin/Users.h"

namespace StandIn {
namespace {

/// A made-up user's results. The lower the user's key, the better they tend to be. Each has about a quarter more points
/// than the next, so the gaps are smallest near the bottom, where new users start.
VersusWeek MadeUpWeek(int userKey, Versus::eModeType mode, int weekNo) {
  constexpr int kLast = 9, kLowestPoints = 600, kPercentAhead = 24, kBestWins = 40, kWinsApart = 4;
  std::mt19937 dice(weekNo * 1000 + userKey * 2 + ToInt(mode));
  auto roll = [&](int count) { return static_cast<int>(dice() % count); };
  int behind = userKey - Users::kFirstMadeUpKey;

  VersusWeek week;
  double lowest = kLowestPoints * std::pow(1 + kPercentAhead / 100.0, kLast - behind);
  week.points = TruncToInt(lowest * (100 + roll(kPercentAhead)) / 100);
  week.wins = std::max(kBestWins - behind * kWinsApart, 0) + 1 + roll(kWinsApart);
  week.draws = roll(4);
  week.losses = Versus::Utility::minMatchCount() + roll(10);
  week.bestStreak = 1 + roll(1 + week.wins / 3);
  week.streak = roll(week.bestStreak);
  week.homeruns = week.matchCount() / 3 + roll(8);
  week.strikeOuts = week.matchCount() * 2 + roll(30);
  // Neighbours change places from week to week.
  week.lastPlaces.fill(1 + (behind ^ weekNo % 2));
  return week;
}

}  // namespace

VersusWeek WeekOf(const User& user, Versus::eModeType mode, int weekNo) {
  if (user.userKey < Users::kFirstKey) return MadeUpWeek(user.userKey, mode, weekNo);
  const auto& record = user.Of<VersusRecord>();
  return record.weekNo == weekNo ? At(record.weeks, mode) : VersusWeek();
}

std::vector<Ranker> RankingOf(const Users& users, Versus::eModeType mode, Versus::eRankRecordType by, int weekNo) {
  std::vector<Ranker> ranking;
  for (const auto& [key, user] : users.all()) {
    if (!user.hasTeam() || (key >= Users::kFirstKey && user.Of<VersusRecord>().weekNo != weekNo)) continue;
    VersusWeek week = WeekOf(user, mode, weekNo);
    if (int figure = week.FigureOf(by); figure > 0)
      ranking.push_back({.user = &user, .lastPlace = At(week.lastPlaces, by), .figure = figure});
  }
  std::ranges::stable_sort(ranking, std::greater(), &Ranker::figure);
  for (Ranker& ranker : ranking)
    ranker.place = 1 + (std::ranges::find(ranking, ranker.figure, &Ranker::figure) - ranking.begin());
  return ranking;
}

Places PlacesOf(const Users& users, int userKey, Versus::eModeType mode, int weekNo) {
  Places places{};
  if (WeekOf(users.all().at(userKey), mode, weekNo).matchCount() < Versus::Utility::minMatchCount()) return places;
  for (int by = 0; by < Count(places); ++by) {
    for (const Ranker& ranker : RankingOf(users, mode, Versus::eRankRecordType(by), weekNo)) {
      if (ranker.user->userKey == userKey) places[by] = ranker.place;
    }
  }
  return places;
}

}  // namespace StandIn
