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

  /// League 0 takes all the teams.
  explicit PlayerRecRanking(int league) : league(league) {}

  void Init(const TeamManager& tMgr, int topRanking);
  void ClearPlayerRecRanking();
  void RefreshPlayerRecRanking(int userTeamID, bool isForce);
  bool isValid() const { return topRankers.isValid; }

  // Best first. The first flag asks for more than the qualifying share of the club's games; without the second, those
  // with nothing to show in that record are left out.
  Batters GetBatterRecordRanking(PlayerRecord type, bool isRequireBats, bool isSkipValidCheck) const;
  Pitchers GetPitcherRecordRanking(PlayerRecord type, bool isRequireInning, bool isSkipValidCheck) const;
  const TopRankerInfo* GetTopPlayer(PlayerRecord recType, bool isBatter) const;
  Rankers GetTopPlayers(PlayerRecord recType, bool isBatter, int rankerCount) const;

  // The clubs' own records, by team id.
  Batters batterRecords;
  Pitchers pitcherRecords;
  RecordTopRankers topRankers;
  int league;

 private:
  int GamesOf(int teamID) const;

  std::vector<Ptr<Team>> teams;
};

/// One for each league.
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
