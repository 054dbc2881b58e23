#pragma once

#include "modes/season/home/SeasonMainScene.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Picture;
class RosterSelectBoxUI;
class SeasonMainAwardRankUI;

/// What the home screen shows throughout the season: the league and the award races. Before a game it also has the
/// buttons for the user's roster and lineup.
class SeasonCommonInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(SeasonMainScene::Mode mode, const SeasonHomeActions& homeActions);
  void Refresh();

 private:
  void SetLeagueInfo();
  void OnClick_RosterBoxOpen();
  void OnClick_SelectRoster(int roster);
  void OnClick_ChangeLineup();
  void ChangeLineupOf(int roster);
  void OnLineupView();

  Ref<Label> label_LeagueInfo, label_SeasonName, label_ActionPointValue;
  Ref<Picture> texture_LeagueEmblem;
  Ref<Object> go_UserTeamInfo;
  Ref<Button> button_Roster;
  Ref<RosterSelectBoxUI> uiRosterSelectBox;
  Ref<SeasonMainAwardRankUI> uiMainAwardRank;
  SeasonHomeActions actions;
};
