#pragma once

#include "engine/base/Date.h"
#include "league/VersusTypes.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

/// One card's statistics, indexed by `BatterRecord::Type` or `PitcherRecord::Type`.
using Counters = std::array<int, 18>;
/// Keyed by the card's unique id.
using CardCounters = std::map<int, Counters>;
/// A user's places, indexed by `Versus::eRankRecordType`; 0 for none.
using Places = std::array<int, ToInt(Versus::eRankRecordType::Max)>;

/// What a user has done in one week of one ranked mode.
struct VersusWeek {
  static constexpr int kStartPoints = 800;

  struct Played {
    uint8_t club = 0, nation = 0;
    std::string opponent;
    int16_t homeScore = 0, awayScore = 0;
    uint8_t result = 0, stake = 0;
    int points = 0;
    bool isHome = false;
    KEPT(club, nation, opponent, homeScore, awayScore, result, stake, points, isHome)
  };

  int matchCount() const { return wins + draws + losses; }
  /// The value by which that ranking sorts.
  int FigureOf(Versus::eRankRecordType ranking) const {
    const std::array figures{points, bestStreak, homeruns, strikeOuts};
    return At(figures, ranking);
  }

  int points = kStartPoints, wins = 0, draws = 0, losses = 0, streak = 0, bestStreak = 0, homeruns = 0, strikeOuts = 0;
  /// The places in the week before.
  Places lastPlaces{};
  /// The latest matches, the newest first.
  std::vector<Played> latest;
  std::map<int, int> pointsByDay;
  CardCounters batters, pitchers;
  /// The current record mission, or 0 when all are done; and how often it was changed this week.
  uint8_t mission = 1, missionChanges = 0;
  std::map<int, int> missionScores;
  KEPT(points, wins, draws, losses, streak, bestStreak, homeruns, strikeOuts, lastPlaces, latest, pointsByDay, batters,
       pitchers, mission, missionChanges, missionScores)
};

/// A user's free tickets and weeks in the ranked modes.
struct VersusRecord {
  /// A week that has ended, kept until the user comes for its rewards.
  struct ClosedWeek {
    /// 0 for none.
    int weekNo = 0;
    int points = 0, matchCount = 0;
    Places places{};
    KEPT(weekNo, points, matchCount, places)
  };

  /// The week to which the values belong; 0 before the user's first visit.
  int weekNo = 0;
  // Indexed by mode.
  std::array<VersusWeek, 2> weeks;
  std::array<ClosedWeek, 2> closed;
  /// The free ones; `VersusTickets` counts all.
  int tickets = 0;
  DateTime nextTicketAt;
  /// The stand-in never adds any, but a test can.
  int penaltyPoints = 0;
  KEPT(weekNo, weeks, closed, tickets, nextTicketAt, penaltyPoints)
};

}  // namespace StandIn
