#pragma once

#include "ui/screens/UIBase.h"

class Label;
class MatchTopTitleUI;
class SeasonAllStarTeamRosterUI;
class SeasonAllStarTeamSelectUI;
class SeasonManager;

/// The page before the all-star game. It shows one of the two teams at a time, with the players in their positions.
class SeasonAllStarGameSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonManager& sMgr);

  Callback<> onStartGame, onBack;

 private:
  void ApplyTeam(int teamID);
  void OnViewLineup();

  Ref<MatchTopTitleUI> uiTitle;
  Ref<SeasonAllStarTeamRosterUI> uiRoster;
  Ref<SeasonAllStarTeamSelectUI> uiSelect;
  Ref<Label> label_Desc;
  int selTeamID = 0;
};
