#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class Label;
class SeasonMatchMissionUI;

/// The base of the panels for the user's next game and for an interrupted one. Shows the series, the game's number and
/// its mission.
class SeasonMatchStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 protected:
  void SetActiveInterLeagueInfo(bool isInterLeague);
  virtual void OnClickMatchMission();

 private:
  Ref<Label> label_SeasonTitle, label_RoundNumber;
  Ref<Object> go_InterLeagueInfo;
  Ref<SeasonMatchMissionUI> uiMatchMission;
};
