#pragma once

#include "ui/screens/UIBase.h"

class Label;
class RewardRowUI;
class SeasonTeamRankUI;

/// The standings of any division, and what the user's place would earn.
class SeasonPennantRaceProgressRankUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the user's own division.
  void Apply();

 private:
  void RefreshRankList();
  void Choose(int league, int division);
  void ChooseLeague(int league) { Choose(league, league == currSelLeague ? currSelDivision : 1); }
  void OnToggle_EL() { ChooseLeague(1); }
  void OnToggle_WL() { ChooseLeague(2); }
  void OnToggle_EAST() { Choose(currSelLeague, 1); }
  void OnToggle_CENTRAL() { Choose(currSelLeague, 2); }
  void OnToggle_WEST() { Choose(currSelLeague, 3); }

  Ref<Label> label_myRank;
  Ref<RewardRowUI> uxRewardItems;
  Ref<SeasonTeamRankUI> TeamRankUI;
  /// The backgrounds that mark the chosen tabs.
  std::vector<Ref<Object>> toggle_LeagueBG, toggle_DivisionBG;
  int currSelLeague = 0, currSelDivision = 0;
};
