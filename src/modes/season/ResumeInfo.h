#pragma once

#include "league/MatchTypes.h"

namespace Season {

/// The inning and the score at which the user's game can be resumed.
struct ResumeInfo {
  void SetInning(int number, Match::InningType half) { *this = {number, half, awayScore, homeScore}; }
  void SetScore(int away, int home) { *this = {inning, inningType, away, home}; }
  void Clear() { *this = {}; }

  int inning = 1;
  Match::InningType inningType = Match::InningType::Top;
  int awayScore = 0, homeScore = 0;
};

}  // namespace Season
