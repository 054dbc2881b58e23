#pragma once

#include "match/simulation/MatchSimulator.h"

/// The simulator of a match that is reported play by play. `RelayPlayModule` asks it for one turn at a time, such as a
/// plate appearance or a steal, and moves the batting order itself.
class RelayMatchSimulator : public MatchSimulator {
 public:
  /// For a new match: starts counting its turns from 0.
  void ResetTurnCount();
  /// While the match is stopped, nothing happens.
  bool GameUpdate(SimulationTurnResult& result) override;

 private:
  /// If a team wants a substitution, asks the server for it; the server's answer then makes the change. Without a
  /// server, the change is made at once.
  bool CheckChangePlayer() override;
  /// Adds no errors, so that the scoreboard keeps those of the innings that were played by hand.
  void CalcError() override {}
  bool isRelay() const override { return true; }
};
