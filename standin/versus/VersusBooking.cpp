// What a finished match does to a user's points, statistics and money.

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/tables/VersusDefineTBL.h"
#include "standin/Peers.h"
#include "standin/buffs/Benefits.h"
#include "standin/deeds/Deeds.h"
#include "standin/modes/Week.h"
#include "standin/shop/Subscriptions.h"
#include "standin/versus/RecordMissions.h"
#include "standin/versus/VersusLobby.h"

using Result = Versus::MatchPoint::Result;
using Grade = VersusUserGroupPointData;

namespace StandIn {
namespace {

struct Earnings {
  int points, gold, trainingPoints, friendlyGold;
};
/// Indexed by the result: a loss, a win and a draw.
constexpr std::array kEarnings{Earnings{-30, 1000, 10, 100}, Earnings{60, 3000, 30, 300}, Earnings{10, 1500, 15, 150}};
constexpr ItemUnit kPrizes[] = {{1, 2000}, {1, 5000}, {2, 5}, {8, 50}, {101, 1}, {201, 1}, {202, 1}};
/// A friendly match costs no ticket, so it must not be worth repeating.
constexpr ItemUnit kFriendlyPrizes[] = {{1, 100}, {1, 200}, {1, 300}};
constexpr int kDecoys = 4, kLatestMatches = 20, kLongestPaidStreak = 5;
/// In points. At the ends of a class, a match is for promotion or against demotion. Its winner is put this far above
/// the demotion zone of the class that they are in then; its loser, this far below the promotion zone.
constexpr int kClearance = 50;

/// The user's points after a match. Only a match for promotion or against demotion can change the class.
int PointsAfter(const Grade& grade, int points, Result result) {
  using enum Versus::eBalanceType;
  Versus::eBalanceType stake = grade.GetBalance(points);
  if (stake == Rank) return std::clamp(points + At(kEarnings, result).points, grade.pointMin, grade.pointMax);
  if (result == Result::Draw) return points;
  if (result == Result::Win) return (stake == Challenger ? *grade.above() : grade).DegradePoint + kClearance;
  return (stake == Demotion ? *grade.below() : grade).UpgradePoint - kClearance;
}

void AddUp(CardCounters& sums, const CardCounters& game) {
  for (const auto& [card, counters] : game)
    std::ranges::transform(counters, sums[card], sums[card].begin(), std::plus());
}

void Tally(VersusWeek& week, const FinishedMatch& match) {
  ++(match.result == Result::Win ? week.wins : match.result == Result::Lose ? week.losses : week.draws);
  if (match.result != Result::Draw) week.streak = match.result == Result::Win ? week.streak + 1 : 0;
  week.bestStreak = std::max(week.bestStreak, week.streak);
  week.homeruns += TeamTotal(match.batters, BatterRecord::Type::Homerun);
  week.strikeOuts += TeamTotal(match.pitchers, PitcherRecord::Type::PStrikeOut);
  AddUp(week.batters, match.batters);
  AddUp(week.pitchers, match.pitchers);
}

void MovePoints(VersusWeek& week, const FinishedMatch& match, const User& opponent, BookedMatch& booked) {
  const Grade* grade = VersusUserGroupPointTBL::GetData(match.mode, week.points);
  if (!grade) return;
  int before = std::exchange(week.points, PointsAfter(*grade, week.points, match.result));
  booked.classID = grade->classID;
  week.pointsByDay[DayNo()] = week.points;
  week.latest.insert(week.latest.begin(), {.club = opponent.teamNo,
                                           .nation = opponent.nation,
                                           .opponent = opponent.teamName,
                                           .homeScore = int16_t(match.homeScore),
                                           .awayScore = int16_t(match.awayScore),
                                           .result = uint8_t(match.result),
                                           .stake = uint8_t(grade->GetBalance(before)),
                                           .points = week.points - before,
                                           .isHome = match.isHome});
  week.latest.resize(std::min(Count(week.latest), kLatestMatches));
}

void BookRanked(Peers& peers, int userKey, const FinishedMatch& match, BookedMatch& booked) {
  VersusWeek& week = At(VersusRecordOf(peers, userKey).weeks, match.mode);
  Tally(week, match);
  MovePoints(week, match, peers.users.all().at(match.opponentKey), booked);
  if (match.isPresent) RecordMissions::Advance(peers, week, match, booked);

  booked.standing = StandingOf(peers, userKey, match.mode);
  const User& user = peers.users.all().at(userKey);
  int gold = At(kEarnings, match.result).gold;
  booked.gold = Raised(gold, peers, user, Benefit::VersusGold);
  booked.premiumPercent = PremiumGoldPercent(user);
  booked.premiumGold = gold * booked.premiumPercent / 100;
  booked.trainingPoints = At(kEarnings, match.result).trainingPoints;
  int paidWins = match.result == Result::Win ? std::min(week.streak - 1, kLongestPaidStreak) : 0;
  booked.streakGold = booked.gold * paidWins * VersusDefineTBL::GetData().goldPercentSuccessive / 100;
}

}  // namespace

BookedMatch BookMatch(Peers& peers, int userKey, const FinishedMatch& match) {
  BookedMatch booked;
  if (userKey < Users::kFirstKey) return booked;
  bool isFriendly = match.mode == Versus::eModeType::Friendly;
  if (isFriendly) {
    booked.gold = At(kEarnings, match.result).friendlyGold;
  } else {
    BookRanked(peers, userKey, match, booked);
  }
  if (!match.isPresent) return {.standing = booked.standing, .classID = booked.classID};

  std::span prizes = isFriendly ? std::span<const ItemUnit>(kFriendlyPrizes) : kPrizes;
  auto drawPrize = [&] { return prizes[peers.Roll(Count(prizes))]; };
  booked.pick = drawPrize();
  std::generate_n(std::back_inserter(booked.decoys), kDecoys, drawPrize);

  User& user = peers.users.Edit(userKey);
  Did(user, {.mode = Deed::VersusGame,
             .isWon = match.result == Result::Win,
             .hits = HitsOf(match.batters),
             .homeruns = TeamTotal(match.batters, BatterRecord::Type::Homerun),
             .strikeouts = TeamTotal(match.pitchers, PitcherRecord::Type::PStrikeOut)});
  user.gold += booked.gold + booked.streakGold;
  user.trainingPoints += booked.trainingPoints;
  user.Give(booked.pick.itemID, booked.pick.itemCount);
  for (const ItemUnit& reward : booked.missionRewards) user.Give(reward.itemID, reward.itemCount);
  return booked;
}

}  // namespace StandIn
