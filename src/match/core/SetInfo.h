#pragma once

#include "match/core/MatchTypes.h"

namespace Match {

/// The rule sheet of one match.
struct SetInfo {
  /// Keeps the level and the halves in which the match starts and finishes.
  void Reset();
  /// A short match starts late, so that every match ends in the ninth.
  int startInning() const { return std::max(kRegulationInnings + 1 - gameInning, 1); }

  int gameInning = 0;
  /// The last inning that extra innings may reach.
  int gameMaxInning = 0;
  int gameNo = 0;
  GameLevel gameLevel = GameLevel::VeryEasy;
  GameRule gameRule = GameRule::Normal;
  PlayPart playStyle = PlayPart::All;
  /// The innings before this one run without the user.
  int passInning = 0;
  int stadiumID = 0;
  InningType startInningType = InningType::Top;
  int finishInning = 0;
  InningType finishInningType = InningType::Top;
  bool isWithDH = false, isAllStar = false;
};

}  // namespace Match
