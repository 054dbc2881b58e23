#pragma once

#include "modes/season/standings/TeamRankInfo.h"

namespace Season {

/// The standings of one group of clubs.
class TeamRanking {
 public:
  void Add(Ptr<TeamRankInfo> row) { teamRanks.push_back(std::move(row)); }
  void Clear() { teamRanks.clear(); }
  Ptr<TeamRankInfo> Find(int tID) const;
  int teamCount() const { return Count(teamRanks); }

  /// Sorts the clubs and ranks them. Equal records share a rank: 1, 2, 2, 4.
  void ApplyRanking() { Rank(true); }
  /// Sorts the clubs and gives each a rank of its own.
  void ApplyUniqueRank() { Rank(false); }
  /// Refreshes how many games each club is behind; the ranks stay as they are.
  void ApplyGameBehind();

  std::vector<Ptr<TeamRankInfo>> teamRanks;

 private:
  void Rank(bool mayShare);
};

/// The standings of all leagues or divisions.
class TeamRankingEx {
 public:
  struct RankGroup {
    int league;
    /// 0 for the whole league.
    int division;
    TeamRanking teamRanking;
  };

  void Add(const Ptr<TeamRankInfo>& row, bool isDivisionRank);
  void Clear() { groupList.clear(); }
  RankGroup* Find(int league, int division);
  TeamRanking* GetRanking(int league, int division);

  void ApplyRanking();
  void ApplyUniqueRank();
  void ApplyGameBehind();

  std::vector<RankGroup> groupList;
};

}  // namespace Season
