#pragma once

#include "engine/base/Date.h"

struct VersusInfo;
namespace Match {
class GameReward;
}

namespace Net {

/// How a match ended, how long it took and what it earned.
struct MatchResult {
  /// Both in days since 30 December 1899.
  void SetPlayTime(double startTime, double endTime) {
    playTime = DateTime::FromOADate(endTime) - DateTime::FromOADate(startTime);
  }

  int result = 0;
  TimeSpan playTime;
  Ptr<Match::GameReward> rewardInfo;
};

struct SeasonMatchResult : MatchResult {};

struct VersusMatchResult : MatchResult {
  /// Belongs to the versus manager.
  VersusInfo* vsInfo = nullptr;
};

}  // namespace Net
