#pragma once

#include "match/core/MatchTypes.h"

namespace Season {

/// Where the user's game stands, should it be interrupted.
struct ResumeInfo {
  void SetInning(int number, Match::InningType half) { *this = {number, half, awayScore, homeScore}; }
  void SetScore(int away, int home) { *this = {inning, inningType, away, home}; }
  void Clear() { *this = {}; }

  int inning = 1;
  Match::InningType inningType = Match::InningType::Top;
  int awayScore = 0, homeScore = 0;
};

}  // namespace Season
