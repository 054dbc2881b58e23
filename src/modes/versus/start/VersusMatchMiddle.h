#pragma once

#include "ui/screens/UIBase.h"

class ControlTimerUI;
class Label;
class MatchStartTeamInfo;
struct VersusInfo;

namespace Versus {
struct MatchInfo;
}

/// Both teams with their starters, the ballpark and the countdown.
class VersusMatchMiddle : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows a match that is set up.
  void Apply(const VersusInfo& vsInfo);
  /// Shows a friendly match whose users are still choosing.
  void Apply(const Versus::MatchInfo& room);
  void HideTimer();

  Ref<ControlTimerUI> uiTimer;

 private:
  Ref<Object> NormalGroup;
  Ref<Label> label_StadiumInfo;
  Ref<MatchStartTeamInfo> uiAwayTeam, uiHomeTeam;
};
