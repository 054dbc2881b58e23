#pragma once

#include "ui/screens/UIBase.h"

class ControlTimerUI;
class Label;
class MatchStartTeamInfo;

/// Both teams of a new match, its stadium, and the seconds until it begins.
class TurnVersusStartUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(float time);
  void RefreshTime(float time);

 private:
  Ref<Label> label_weekly, label_StadiumInfo;
  Ref<ControlTimerUI> uiTimer;
  Ref<MatchStartTeamInfo> uiAwayTeam, uiHomeTeam;
};
