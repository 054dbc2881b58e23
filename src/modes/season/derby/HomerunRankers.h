#pragma once

class BatterRecord;

namespace Season {

class PlayerRecRanking;
class PlayerRecRankingEx;

/// Picks the entrants of the home run derby: each league's leaders, and the best of the user's team.
class HomerunRankers {
 public:
  explicit HomerunRankers(int maxCount) : maxCount(maxCount) {}

  /// False if there are too few batters, or none of the user's.
  bool Apply(const PlayerRecRankingEx& rankingEx, int userTeamID, int userTeamLeague);
  bool isValid() const { return Count(rankers) == maxCount; }
  /// The index of that team's best batter in `rankers`; nothing if it has none there.
  std::optional<int> GetMyRanker(int teamID) const;

  /// The batters who take part, most home runs first. Their places in this list, counted from 1, are their numbers in
  /// the derby.
  std::vector<Ptr<BatterRecord>> rankers;
  int maxCount;

 private:
  void OnPickRanker(PlayerRecRanking& ranking, int pickCount, int userTeamID, bool isUsersLeague);
  bool AddRanker(const Ptr<BatterRecord>& rec);
  bool IsExistsPlayer(const BatterRecord& rec) const;
};

}  // namespace Season
