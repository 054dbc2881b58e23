#pragma once

#include "match/actors/PlayerManager.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"
#include "match/running/Running.h"
#include "match/simulation/MatchSimulator.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/ScoreBook.h"

/// A match without a scene, running for as long as this lives.
class SimulatedMatch {
 public:
  explicit SimulatedMatch(const Ptr<Match::DataManager>& data = LeagueGame::Scheduled(0));
  ~SimulatedMatch();
  SimulatedMatch(const SimulatedMatch&) = delete;

  MatchSimulator& simulator() const;
  /// Simulates the whole game, and records it after every turn.
  ScoreBook Play();
  /// Begins the game with these outs, and with the last batters of the order on these bases, as in "1-3".
  void Stage(std::string_view bases, int outs);
};
