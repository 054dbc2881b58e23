#pragma once

#include "modes/season/home/states/SeasonMatchStateUI.h"

class CardUI;
class ToolTip;
namespace Match {
class TeamInfo;
}
namespace Season {
class Team;
}
namespace Unit {
class TeamInfoUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// One side of the coming game: its starter, its place in the table and its power.
class SeasonMatchWaitingTeamInfo : public Component {
 public:
  void Describe(Fields& f) override;
  /// Changes nothing without a team.
  void ApplyTeamInfo(const Ptr<Match::TeamInfo>& teamInfo);

  int league = 0;

 private:
  void ShowStarter(const Match::TeamInfo& teamInfo);
  void SetTeamRecordInfo(const Season::Team& team);

  Ref<Object> goSmallCardRoot;
  Ref<Unit::TeamInfoUI> uiTeamInfo;
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
  Ref<Label> label_FieldType, label_Rank;
  Ref<ToolTip> uiToolTip;
};

/// The user's next game.
class SeasonMatchWaitingStateUI : public SeasonMatchStateUI {
 public:
  void Describe(Fields& f) override;
  void Refresh() override;

 private:
  void OnClickMatchMission() override;

  Ref<SeasonMatchWaitingTeamInfo> uiAwayTeam, uiHomeTeam;
};
