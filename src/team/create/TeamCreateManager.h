#pragma once

class PlayerBase;

/// What the user has chosen so far for the first team.
class TeamCreateManager : public Singleton<TeamCreateManager> {
 public:
  static constexpr int kNoNation = -1;

  /// Fills both lists with the chosen club's players, placed by its league's rule on designated hitters.
  void CreateCard();
  Ptr<PlayerBase> FindPlayerCard(int playerID) const;

  int teamNo = 0, nation = 0;
  std::string teamName;
  std::vector<Ptr<PlayerBase>> BatterList, PitcherList;
};
