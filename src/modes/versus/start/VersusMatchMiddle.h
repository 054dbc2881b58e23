#pragma once

#include "ui/screens/UIBase.h"

class ControlTimerUI;
class Label;
class MatchStartTeamInfo;
struct VersusInfo;

/// Both teams with their starters, the ballpark and the countdown.
class VersusMatchMiddle : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A friendly match's teams are those of its room.
  void Apply(const VersusInfo& vsInfo);
  void HideTimer();

  Ref<ControlTimerUI> uiTimer;

 private:
  Ref<Object> NormalGroup;
  Ref<Label> label_StadiumInfo;
  Ref<MatchStartTeamInfo> uiAwayTeam, uiHomeTeam;
};
