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
  /// The best player. In a tie the user's player wins, even if he has not played enough to qualify.
  Ptr<PlayerPoint> GetFirstPlayer(int userTeamID) const;
  PlayerPoints GetTopPlayerList(int limitRanking) const;

  PlayerPosition position;
  PlayerPoints players;
};

/// The players of a league by position and award points. All pitchers share the list `P`; closers also have their own.
class PlayerPosRanking {
 public:
  /// League 0 includes all teams.
  explicit PlayerPosRanking(int league) : league(league) {}

  void Init(const TeamManager& tMgr);
  void ClearPlayerPosList() { playerPosList.clear(); }
  /// With `isAllStar` there are also lists for `SP` and `RP`, and all players of the computer's lineups are added, even
  /// those who have no record yet.
  void RefreshPlayerPosRanking(bool isForce, bool isAllStar);
  bool isValid() const { return !playerPosList.empty(); }

  const PlayerPosInfo* FindPlayerPosInfo(PlayerPosition pos) const;
  // The winner of an award: the best player of a position, or of all positions in a group.
  Ptr<PlayerPoint> GetTopPlayer(PlayerPosition pos, int userTeamID) const;
  Ptr<PlayerPoint> GetTopPlayer(int userTeamID, GroupKey groupKey) const;
  /// The leaders of the race for an award.
  PlayerPoints GetLeaders(PlayerAwardType award, int rankerCount) const;
  /// The best players of a group; closers need not have qualified.
  PlayerPoints GetTopPlayerList(GroupKey groupKey, int rankerCount) const;
  /// The place of the team's best player in the group, from 1; 0 if it has none there.
  int GetTopPlayerRankOfTeam(int userTeamID, GroupKey groupKey) const;

  /// The team's best player; whoever batted and pitched gets the points for both.
  static Ptr<PlayerPoint> GetTeamMVP(const TeamRecord* record);
  /// The best player of a game; in a tie, the one of the home team.
  static Ptr<PlayerPoint> GetMatchMVP(const Match::GameResult& result);

  std::vector<PlayerPosInfo> playerPosList;
  int league;
  /// True if the user's club is among the teams that `Init` was given.
  bool isUser = false;

 private:
  void Enter(PlayerPosition pos, const Ptr<PlayerPoint>& player);
  void EnterRecords(const Team& team);
  void EnterLineup(const Team& team);
  PlayerPoints Merge(GroupKey groupKey) const;

  std::vector<Ptr<Team>> teams;
};

/// The rankings of all leagues.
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
