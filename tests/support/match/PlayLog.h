#pragma once

#include "league/MatchTypes.h"

/// Writes every play of the running match as one line, with the seconds from the start of the play to each event. A
/// fielder is named by his number, the batter by B, and a runner by the base where he began the play; the texts of
/// captions stand in quotes. Create the log after the match has been set up, and destroy it before the match.
class PlayLog {
 public:
  explicit PlayLog(std::ostream& out);
  /// Writes how many seconds the match has spent in each of its states.
  ~PlayLog();

  /// Call this after every frame.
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
  /// Indexed by the runner's slot; empty if there is no runner.
  std::array<std::optional<Runner>, Match::kRunnerRoles.size() + 1> runners;
  Map<Match::StateType, float> seconds;
  Match::StateType lastState{};
  bool isOpen = false, wasHeld = false;
  int outsBefore = 0, runsBefore = 0, entriesBefore = 0;
};
