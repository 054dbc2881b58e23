#pragma once

class PlayerBase;

/// What the user has chosen so far for their first team.
class TeamCreateManager : public Singleton<TeamCreateManager> {
 public:
  static constexpr int kNoNation = -1;

  /// Fills both lists with the players of the chosen club. Its league decides whether the lineup has a designated
  /// hitter.
  void CreateCard();
  Ptr<PlayerBase> FindPlayerCard(int playerID) const;

  int teamNo = 0, nation = 0;
  std::string teamName;
  std::vector<Ptr<PlayerBase>> BatterList, PitcherList;
};
