#pragma once

#include "match/core/MatchTypes.h"

namespace Match {
class TeamRecorder;
}

/// The official scorer: follows the running match, simulated or played, writes down every plate appearance, and notes
/// whatever cannot happen in baseball. Make it before the first play.
class ScoreBook {
 public:
  NESTED_ENUM(Outcome, int, single, double_, triple, homerun, walk, strikeout, out, double_play, sacrifice, error,
              choice, none)
  NESTED_ENUM(Ball, int, ground, line, fly, none)

  struct PlateAppearance {
    int inning = 0;
    Match::InningType half{};
    // Before it.
    int outs = 0;
    std::string bases = "---";
    Outcome result = Outcome::none;
    Ball ball = Ball::none;
    int runs = 0;
  };

  /// What the records say of one side at bat.
  struct Line {
    Line& operator+=(const Line& other);
    int hits() const { return singles + doubles + triples + homeruns; }
    int atBats() const { return turns - walks - sacrifices; }

    int turns = 0, runs = 0, singles = 0, doubles = 0, triples = 0, homeruns = 0, walks = 0, strikeouts = 0;
    int sacrifices = 0, steals = 0, stealTries = 0;
    /// Plate appearances by place in the order.
    std::array<int, Match::kBattingOrderLength> turnsOf{};
  };

  ScoreBook();
  ~ScoreBook();

  /// In a played match, after every frame.
  void Watch();
  /// Once, in place of `Watch`, where the relay may take over: it begins the next turn in the same frame.
  void FollowReports();
  /// In a simulated match, after every turn.
  void AfterTurn();
  /// Once the game is over and its records are closed.
  void Close();

  /// Both sides' together, from the records.
  static Line Totals();
  static Line Totals(bool isHome);
  static int Errors();
  /// Those that are occupied, as in "1-3".
  static std::string Bases();

  std::vector<PlateAppearance> plays;
  int doublePlays = 0;
  /// Each names its inning; empty for a sound game.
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
  /// A runner who is forced to a base where a fielder stands with the ball is out.
  void CheckForces();
  void CheckRecords(const Side& side, bool isHome);
  void Expect(bool isSound, std::string_view fault);
  template <class T>
  void ExpectEqual(T found, T expected, std::string_view what) {
    if (found != expected) Expect(false, Format("{0}: {1}, not {2}", what, found, expected));
  }

  std::array<Side, 2> sides;
  /// The one under way.
  PlateAppearance atBat;
  int outsInHalf = 0, errorsSoFar = 0;
  /// Batters of this half who are neither out nor home.
  int menOn = 0;
  /// By slot: when the ball was on the base that a forced runner has yet to reach, on the fielding clock.
  Map<int, float> beatenAt;
  Match::StateType lastState{};
  bool followsReports = false;
};
