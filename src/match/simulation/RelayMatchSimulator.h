#pragma once

#include "match/simulation/MatchSimulator.h"

/// The simulator behind a narrated game: its play module takes one turn at a time, and moves the batting order itself.
class RelayMatchSimulator : public MatchSimulator {
 public:
  /// For a new match.
  void ResetTurnCount();
  /// While the match is stopped, nothing happens.
  bool GameUpdate(SimulationTurnResult& result) override;

 private:
  /// Only asks for the change; it is made when the answer comes.
  bool CheckChangePlayer() override;
  /// The board keeps the errors of what was played by hand; a relay has none.
  void CalcError() override {}
  bool isRelay() const override { return true; }
};
