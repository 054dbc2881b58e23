#pragma once

#include "league/MatchTypes.h"

namespace Match {

/// The rules of one match.
struct SetInfo {
  /// Resets everything but the difficulty and the half-innings in which the match starts and finishes.
  void Reset();
  /// The number of the first inning. A short match starts late, so that every match ends in the ninth.
  int startInning() const { return std::max(kRegulationInnings + 1 - gameInning, 1); }

  int gameInning = 0;
  /// The last extra inning; if the score is still tied after it, the game is a draw.
  int gameMaxInning = 0;
  int gameNo = 0;
  GameLevel gameLevel = GameLevel::VeryEasy;
  GameRule gameRule = GameRule::Normal;
  PlayPart playStyle = PlayPart::All;
  /// The first inning in which the user takes part; the ones before it are played for them.
  int passInning = 0;
  int stadiumID = 0;
  InningType startInningType = InningType::Top;
  int finishInning = 0;
  InningType finishInningType = InningType::Top;
  bool isWithDH = false, isAllStar = false;
};

}  // namespace Match
