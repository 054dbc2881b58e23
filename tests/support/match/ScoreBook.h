#pragma once

#include "league/MatchTypes.h"

namespace Match {
class TeamRecorder;
}

/// The official scorer: follows the running match, simulated or played, records every plate appearance, and notes
/// everything that is impossible in baseball. Create it before the first play.
class ScoreBook {
 public:
  NESTED_ENUM(Outcome, int, single, double_, triple, homerun, walk, strikeout, out, double_play, sacrifice, error,
              choice, none)
  NESTED_ENUM(Ball, int, ground, line, fly, none)

  struct PlateAppearance {
    int inning = 0;
    Match::InningType half{};
    // The situation before this plate appearance.
    int outs = 0;
    std::string bases = "---";
    Outcome result = Outcome::none;
    Ball ball = Ball::none;
    int runs = 0;
  };

  /// The batting records of one team.
  struct Line {
    Line& operator+=(const Line& other);
    int hits() const { return singles + doubles + triples + homeruns; }
    int atBats() const { return turns - walks - sacrifices; }

    int turns = 0, runs = 0, singles = 0, doubles = 0, triples = 0, homeruns = 0, walks = 0, strikeouts = 0;
    int sacrifices = 0, steals = 0, stealTries = 0;
    /// The number of plate appearances for each place in the batting order.
    std::array<int, Match::kBattingOrderLength> turnsOf{};
  };

  ScoreBook();
  ~ScoreBook();

  /// Call this after every frame of a played match.
  void Watch();
  /// Call this once, in place of `Watch`, if the match may change to a `RelayPlayModule`. In that module the next turn
  /// begins in the frame in which the last one ends, so `Watch` would miss the change.
  void FollowReports();
  /// Call this after every turn of a simulated match.
  void AfterTurn();
  /// Call this once the game is over and its records are complete.
  void Close();

  /// Returns the records of both teams together.
  static Line Totals();
  static Line Totals(bool isHome);
  static int Errors();
  /// Returns the occupied bases, as in "1-3".
  static std::string Bases();

  std::vector<PlateAppearance> plays;
  int doublePlays = 0;
  /// What was impossible, with the inning of each; empty if nothing was wrong.
  std::vector<std::string> faults;

 private:
  struct Side {
    Line line;
    int outsMade = 0, dueUp = 0;
  };

  static void Add(Line& line, const Match::TeamRecorder& team);
  void OpenHalf();
  void Enter(const Line& line, int outs);
  Outcome Judge(const Line& before, const Line& after, int outs) const;
  void CheckOrder(Side& side, const Line& line);
  void CheckBases();
  void CheckArrivals();
  /// Checks that a forced runner is out if a fielder with the ball stood on the base before the runner got there.
  void CheckForces();
  void CheckRecords(const Side& side, bool isHome);
  void Expect(bool isSound, std::string_view fault);
  template <class T>
  void ExpectEqual(T found, T expected, std::string_view what) {
    if (found != expected) Expect(false, Format("{0}: {1}, not {2}", what, found, expected));
  }

  std::array<Side, 2> sides;
  /// The current plate appearance.
  PlateAppearance atBat;
  int outsInHalf = 0, errorsSoFar = 0;
  /// The number of batters of this half who are neither out nor home.
  int menOn = 0;
  /// When the ball got to the base ahead of a forced runner, in seconds since the play began. The key is the runner's
  /// slot.
  Map<int, float> beatenAt;
  Match::StateType lastState{};
  bool followsReports = false;
};
