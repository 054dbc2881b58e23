#pragma once

#include "app/helpers/ExpireTimer.h"
#include "economy/items/ItemUnit.h"
#include "social/club/ClubBase.h"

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

/// What he was paid for it: for his club's rank, and for his own points.
struct ClubWarResultInfo {
  int seasonNo = 0;
  std::vector<ItemUnit> rankRewards, pointRewards;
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
  ClubWarResultInfo resultInfo;
};

/// One club in the war. Of `clubBase` it has only the name, the emblem, the nation and the level.
struct ClubWarClubInfo {
  int64_t clubWarBasePoint() const { return clubWarTotalPoint - clubWarBonusPoint; }

  ClubBase clubBase;
  /// 0 for none.
  int clubWarRank = 0;
  int clubWarEnterMemberCnt = 0, clubWarTotalMemberCnt = 0;
  /// With the bonus for many members.
  int64_t clubWarTotalPoint = 0;
  int64_t clubWarBonusPoint = 0;
};

/// By rank; whoever has none comes last.
constexpr int WarOrder(int rank) { return rank < 1 ? std::numeric_limits<int>::max() : rank; }

struct ClubWarRankingInfo {
  /// Counts from 1; empty past the last.
  std::vector<ClubWarClubInfo> GetRankingListByPage(int page, int lstCount) const;

  ClubWarClubInfo userClubRankData;
  /// All other clubs.
  std::vector<ClubWarClubInfo> lstRankData;
};

/// What a member has earned for the club.
struct ClubWarMemberInfo {
  int userKey = 0;
  /// Within the club; 0 for none.
  int clubMemerRank = 0;
  int64_t clubMemerPoint = 0;
};

struct ClubWarContributionInfo {
  /// Null for a member who has earned nothing.
  const ClubWarMemberInfo* GetMemberRankingInfo(int userKey) const;
  /// The user's own.
  int64_t GetUserPoint() const;

  std::vector<ClubWarMemberInfo> lstRankData;
};

/// The season of the club war, and how the clubs and the members of the user's own stand in it.
struct ClubWar {
  bool isEnteredClubWar() const { return warEnterInfo.isEnterWar; }
  bool isOpenedClubWar() const { return warBaseInfo.IsOpenedClubWar(); }

  ClubWarEnterInfo warEnterInfo;
  ClubWarBaseInfo warBaseInfo;
  ClubWarRankingInfo warRankingInfo;
  ClubWarContributionInfo warContributionInfo;
};

}  // namespace Club
