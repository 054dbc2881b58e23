#pragma once

#include "cards/PlayerEnums.h"
#include "modes/season/awards/AwardTypes.h"
#include "modes/season/awards/PlayerPoint.h"

class TeamRecord;
namespace Match {
class GameResult;
}

namespace Season {

class Team;
class TeamManager;

/// The players of one position, best first. Cards that the user has parted with stay listed, but are never picked.
struct PlayerPosInfo {
  /// The user's player wins a tie, qualified or not.
  Ptr<PlayerPoint> GetFirstPlayer(int userTeamID) const;
  PlayerPoints GetTopPlayerList(int limitRanking) const;

  PlayerPosition position;
  PlayerPoints players;
};

/// The players of a league by position and award points. All pitchers share the list `P`; closers also have their own.
class PlayerPosRanking {
 public:
  /// League 0 takes all the teams.
  explicit PlayerPosRanking(int league) : league(league) {}

  void Init(const TeamManager& tMgr);
  void ClearPlayerPosList() { playerPosList.clear(); }
  /// For the all-star game there are lists for `SP` and `RP` too, and the computer's lineups stand in for the players
  /// who have no record.
  void RefreshPlayerPosRanking(bool isForce, bool isAllStar);
  bool isValid() const { return !playerPosList.empty(); }

  const PlayerPosInfo* FindPlayerPosInfo(PlayerPosition pos) const;
  // Who gets an award: the most points decide, among the first of each position.
  Ptr<PlayerPoint> GetTopPlayer(PlayerPosition pos, int userTeamID) const;
  Ptr<PlayerPoint> GetTopPlayer(int userTeamID, GroupKey groupKey) const;
  /// Who leads the race for it.
  PlayerPoints GetLeaders(PlayerAwardType award, int rankerCount) const;
  /// Closers need not have qualified.
  PlayerPoints GetTopPlayerList(GroupKey groupKey, int rankerCount) const;
  /// From 1; 0 when the team has nobody in the group.
  int GetTopPlayerRankOfTeam(int userTeamID, GroupKey groupKey) const;

  /// Who batted and pitched counts with the sum.
  static Ptr<PlayerPoint> GetTeamMVP(const TeamRecord* record);
  /// The home team's wins a tie.
  static Ptr<PlayerPoint> GetMatchMVP(const Match::GameResult& result);

  std::vector<PlayerPosInfo> playerPosList;
  int league;
  /// The user's club is among the teams that it was given.
  bool isUser = false;

 private:
  void Enter(PlayerPosition pos, const Ptr<PlayerPoint>& player);
  void EnterRecords(const Team& team);
  void EnterLineup(const Team& team);
  PlayerPoints Merge(GroupKey groupKey) const;

  std::vector<Ptr<Team>> teams;
};

/// One for each league.
class PlayerPosRankingEx {
 public:
  void Init(const TeamManager& tMgr);
  void Clear() { posRankings.clear(); }
  void ClearPlayerPosList();
  void RefreshPlayerPosRanking(bool isForce);
  Ptr<PlayerPosRanking> GetPosRanking(int league) const;

  std::vector<Ptr<PlayerPosRanking>> posRankings;
};

}  // namespace Season
