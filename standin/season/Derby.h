#pragma once

#include "standin/match/MatchTeam.h"

namespace StandIn {

/// The home run derby of a season, from its start until its rewards are paid. In each round, the batters meet in pairs.
struct Derby {
  struct Entrant {
    uint8_t number = 0;
    int teamID = 0;
    MatchPlayer player;
    KEPT(number, teamID, player)
  };
  struct Side {
    uint8_t number = 0;
    int homeruns = 0;
    /// The home runs that the client has simulated for a computer's batter.
    int simulated = 0;
    KEPT(number, homeruns, simulated)
  };
  struct Pairing {
    /// Counts from 1.
    uint8_t round = 0;
    Side home, away;
    KEPT(round, home, away)
  };
  enum Status : uint8_t { kWaiting, kPlaying, kEnding };

  bool isOn() const { return !entrants.empty(); }
  bool isPlaying() const { return status == kPlaying; }

  std::vector<Entrant> entrants;
  std::vector<Pairing> decided;
  uint8_t userNumber = 0, status = kWaiting, roundsWon = 0;
  bool isRematch = false;
  /// The user's home runs in the pairings that are over; those of a rematch don't count.
  int homeruns = 0;
  // The pairing in progress; `longest` is the user's longest distance, in thousandths of a metre.
  Pairing now;
  int seconds = 0, concentration = 0, longest = 0;
  KEPT(entrants, decided, userNumber, status, roundsWon, isRematch, homeruns, now, seconds, concentration, longest)
};

}  // namespace StandIn
