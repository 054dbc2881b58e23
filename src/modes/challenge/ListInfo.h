#pragma once

namespace Challenge {

/// One challenge in the user's list: against another user's team, or of an event.
// Partial: only what the login, the main menu and the card screens need.
struct ListInfo {
  bool isPossiblePlay() const {
    return isEvent ? myWinCount < maxWinCount : myWinCount < 1 && totalWinCount < maxWinCount;
  }
  bool isPossibleReward() const {
    return !isReward && (isEvent ? myWinCount >= maxWinCount : myWinCount >= 1 && totalWinCount >= maxWinCount);
  }

  bool isEvent = false, isReward = false;
  int myWinCount = 0, totalWinCount = 0, maxWinCount = 0;
  int sortOrder = 0, challengeSeason = 0, rankType = 0, rank = 0;
};

}  // namespace Challenge
