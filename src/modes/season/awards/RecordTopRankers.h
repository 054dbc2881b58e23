#pragma once

#include "cards/records/IRecord.h"
#include "league/UnitEnum.h"

namespace Season {

class PlayerRecRanking;

/// A place on a leader board.
struct TopRankerInfo {
  int uniqueID() const { return record->uID; }
  int teamID() const { return record->teamID; }
  /// Sorts by place, with the user's players first among equals.
  static int CompareByRanking(const TopRankerInfo& left, const TopRankerInfo& right);

  UnitEnum::PlayerRecord recType;
  Ptr<IRecord> record;
  /// Counts from 1; equal players share a place.
  int ranking;
  bool isUserTeam;
};

using Rankers = std::vector<TopRankerInfo>;

/// The top places of one leader board.
struct TopRankers {
  UnitEnum::PlayerRecord recType;
  /// True if only qualified players are ranked.
  bool isRequire = false;
  Rankers rankers;
};

/// The leaders in the statistics that earn awards.
class RecordTopRankers {
 public:
  /// Empties the leader boards. From now on each goes down to place `ranking`, and lists all players who share that
  /// place.
  void Init(int ranking);
  void ClearTopRankers() { Init(topRanking); }
  void RefreshTopRankers(const PlayerRecRanking& recRanking, int userTeamID);

  // Null, or empty, for a statistic without a leader board here.
  const TopRankers* GetTopRankBatters(UnitEnum::PlayerRecord recType) const;
  const TopRankers* GetTopRankPitchers(UnitEnum::PlayerRecord recType) const;
  const TopRankerInfo* GetFirstRankBatter(UnitEnum::PlayerRecord recType) const;
  const TopRankerInfo* GetFirstRankPitcher(UnitEnum::PlayerRecord recType) const;
  Rankers GetTopRankBattersOfType(UnitEnum::PlayerRecord recType, int rankerCount) const;
  Rankers GetTopRankPitchersOfType(UnitEnum::PlayerRecord recType, int rankerCount) const;

  // The player's places on all leader boards.
  Rankers GetTopRankInfoOfBatter(int uID) const;
  Rankers GetTopRankInfoOfPitcher(int uID) const;

  int topRanking = 0;
  std::vector<TopRankers> topBattersList, topPitchersList;
  bool isValid = false;
};

}  // namespace Season
