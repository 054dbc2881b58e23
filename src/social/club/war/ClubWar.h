#pragma once

#include "app/helpers/ExpireTimer.h"
#include "social/club/ClubBase.h"
#include "user/items/ItemUnit.h"

namespace Club {

struct ClubWarEnterInfo {
  void SetEnterInfo(uint8_t isActive) { isEnterWar = isActive == 1; }

  bool isEnterWar = false;
};

/// In the club war, members earn points for their club with their matches, one season after another. This has the
/// user's points in the season that ended last (`lastSeasonNo`), and whether they have received the reward for it.
/// `latestSeasonNo` is the season that began last.
struct ClubWarRewardInfo {
  int latestSeasonNo = 0, lastSeasonNo = 0;
  int64_t contributionPoint = 0;
  bool isAlreadyRecievedReward = false;
};

/// What the user was paid for a season: for the rank of their club, and for their own points.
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
  /// 0 for a club without a rank.
  int clubWarRank = 0;
  int clubWarEnterMemberCnt = 0, clubWarTotalMemberCnt = 0;
  /// Includes the bonus for many members.
  int64_t clubWarTotalPoint = 0;
  int64_t clubWarBonusPoint = 0;
};

/// The key for sorting by rank. Clubs and members without a rank come last.
constexpr int WarOrder(int rank) { return rank < 1 ? std::numeric_limits<int>::max() : rank; }

struct ClubWarRankingInfo {
  /// Pages count from 1; a page after the last is empty.
  std::vector<ClubWarClubInfo> GetRankingListByPage(int page, int lstCount) const;

  ClubWarClubInfo userClubRankData;
  /// All clubs except the user's.
  std::vector<ClubWarClubInfo> lstRankData;
};

/// What a member has earned for the club.
struct ClubWarMemberInfo {
  int userKey = 0;
  /// The rank within the club; 0 for none.
  int clubMemerRank = 0;
  int64_t clubMemerPoint = 0;
};

struct ClubWarContributionInfo {
  /// Null for a member who has earned nothing.
  const ClubWarMemberInfo* GetMemberRankingInfo(int userKey) const;
  /// Returns what the user has earned.
  int64_t GetUserPoint() const;

  std::vector<ClubWarMemberInfo> lstRankData;
};

/// The season of the club war, the standing of the clubs, and that of the members of the user's club.
struct ClubWar {
  bool isEnteredClubWar() const { return warEnterInfo.isEnterWar; }
  bool isOpenedClubWar() const { return warBaseInfo.IsOpenedClubWar(); }

  ClubWarEnterInfo warEnterInfo;
  ClubWarBaseInfo warBaseInfo;
  ClubWarRankingInfo warRankingInfo;
  ClubWarContributionInfo warContributionInfo;
};

}  // namespace Club
