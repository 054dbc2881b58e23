#pragma once

#include "modes/season/awards/RecordTopRankers.h"

class BatterRecord;
class PitcherRecord;

namespace Season {

class Team;
class TeamManager;

/// The leader boards of a league.
class PlayerRecRanking {
 public:
  using PlayerRecord = UnitEnum::PlayerRecord;
  using Batters = std::vector<Ptr<BatterRecord>>;
  using Pitchers = std::vector<Ptr<PitcherRecord>>;

  /// League 0 includes all teams.
  explicit PlayerRecRanking(int league) : league(league) {}

  void Init(const TeamManager& tMgr, int topRanking);
  void ClearPlayerRecRanking();
  void RefreshPlayerRecRanking(int userTeamID, bool isForce);
  bool isValid() const { return topRankers.isValid; }

  // The best come first. `isRequireBats` and `isRequireInning` leave out players who have not played enough to qualify.
  // Players who have nothing to show in that statistic are only listed with `isSkipValidCheck`.
  Batters GetBatterRecordRanking(PlayerRecord type, bool isRequireBats, bool isSkipValidCheck) const;
  Pitchers GetPitcherRecordRanking(PlayerRecord type, bool isRequireInning, bool isSkipValidCheck) const;
  const TopRankerInfo* GetTopPlayer(PlayerRecord recType, bool isBatter) const;
  Rankers GetTopPlayers(PlayerRecord recType, bool isBatter, int rankerCount) const;

  // The clubs' own records, not copies, sorted by team id.
  Batters batterRecords;
  Pitchers pitcherRecords;
  RecordTopRankers topRankers;
  int league;

 private:
  int GamesOf(int teamID) const;

  std::vector<Ptr<Team>> teams;
};

/// The leader boards of all leagues.
class PlayerRecRankingEx {
 public:
  void Init(const TeamManager& tMgr, int topRanking);
  void Clear() { recRankings.clear(); }
  void ClearPlayerRecRanking();
  void RefreshPlayerRecRanking(int userTeamID, bool isForce);
  Ptr<PlayerRecRanking> GetRecRanking(int league) const;
  int leagueCount() const { return Count(recRankings); }

  std::vector<Ptr<PlayerRecRanking>> recRankings;
};

}  // namespace Season
