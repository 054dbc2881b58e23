#pragma once

#include "match/simulation/MatchSimulator.h"

/// The simulator behind a narrated game: its play module takes one turn at a time, and moves the batting order itself.
class RelayMatchSimulator : public MatchSimulator {
 public:
  /// Starts counting from 0 for a new match.
  void ResetTurnCount();
  /// While the match is stopped, nothing happens.
  bool GameUpdate(SimulationTurnResult& result) override;

 private:
  /// Only asks the server for the change; it is made when the answer comes.
  bool CheckChangePlayer() override;
  /// Leaves the scoreboard the errors of the innings that were played by hand; a relay adds none.
  void CalcError() override {}
  bool isRelay() const override { return true; }
};
