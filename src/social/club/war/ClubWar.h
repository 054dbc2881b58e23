#pragma once

#include "app/helpers/ExpireTimer.h"

namespace Club {

struct ClubWarEnterInfo {
  void SetEnterInfo(uint8_t isActive) { isEnterWar = isActive == 1; }

  bool isEnterWar = false;
};

/// What the user has earned in the last season.
struct ClubWarRewardInfo {
  int latestSeasonNo = 0, lastSeasonNo = 0;
  int64_t contributionPoint = 0;
  bool isAlreadyRecievedReward = false;
};

struct ClubWarBaseInfo {
  bool IsOpenedClubWar() const { return !closeTime.isExpire(); }
  void SetClubWarBaseInfo(int season, int openSeconds, int closeSeconds) {
    seasonNo = season;
    openTime.Active(openSeconds);
    closeTime.Active(closeSeconds);
  }
  void SetRewardInfo(int latestSeasonNo, int lastSeasonNo, int64_t contributionPoint) {
    rewardInfo = {latestSeasonNo, lastSeasonNo, contributionPoint, rewardInfo.isAlreadyRecievedReward};
  }
  void SetRewardState(uint8_t isRecievedReward) { rewardInfo.isAlreadyRecievedReward = isRecievedReward != 0; }

  int seasonNo = 0;
  ExpireTimer openTime, closeTime;
  ClubWarRewardInfo rewardInfo;
};

/// The season of the club war, and whether the user's club takes part.
// Partial: only what the login, the main menu and the card screens need.
struct ClubWar {
  bool isEnteredClubWar() const { return warEnterInfo.isEnterWar; }
  bool isOpenedClubWar() const { return warBaseInfo.IsOpenedClubWar(); }

  ClubWarEnterInfo warEnterInfo;
  ClubWarBaseInfo warBaseInfo;
};

}  // namespace Club
