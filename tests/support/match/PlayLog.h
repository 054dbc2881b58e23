#pragma once

#include "match/core/MatchTypes.h"

/// A fan with a stop-watch: tells every play of the running match in one line, with the second of each event on the
/// fielding clock. Fielders go by their numbers; B, 1, 2 and 3 are the batter and the runners of those bases; what the
/// captions say stands in quotes. Make it once the match has been set up, and end it before the match.
class PlayLog {
 public:
  explicit PlayLog(std::ostream& out);
  /// Ends with the seconds that the match has spent in each of its states.
  ~PlayLog();

  /// After every frame.
  void Watch(float frameLength = 1 / 60.f);

 private:
  struct Runner {
    int base = 0;
    bool isOut = false, isHome = false;
  };

  void Open();
  void Close();
  void TellChanges();
  void WatchBall();
  void WatchRunners();
  void Note(const std::string& event);

  std::ostream& out;
  std::string line;
  /// By slot; empty for nobody.
  std::array<std::optional<Runner>, Match::kRunnerRoles.size() + 1> runners;
  Map<Match::StateType, float> seconds;
  Match::StateType lastState{};
  bool isOpen = false, wasHeld = false;
  int outsBefore = 0, runsBefore = 0, entriesBefore = 0;
};
