#pragma once

class BatterRecord;

namespace Season {

class PlayerRecRanking;
class PlayerRecRankingEx;

/// Picks the entrants of the home run derby: each league's leaders, and the best of the user's team.
class HomerunRankers {
 public:
  explicit HomerunRankers(int maxCount) : maxCount(maxCount) {}

  /// False when there are too few, or the user has nobody to send.
  bool Apply(const PlayerRecRankingEx& rankingEx, int userTeamID, int userTeamLeague);
  bool isValid() const { return Count(rankers) == maxCount; }
  /// The index of that team's entrant.
  std::optional<int> GetMyRanker(int teamID) const;

  /// Most home runs first; an entrant's number is his place here, from 1.
  std::vector<Ptr<BatterRecord>> rankers;
  int maxCount;

 private:
  void OnPickRanker(PlayerRecRanking& ranking, int pickCount, int userTeamID, bool isUsersLeague);
  bool AddRanker(const Ptr<BatterRecord>& rec);
  bool IsExistsPlayer(const BatterRecord& rec) const;
};

}  // namespace Season
