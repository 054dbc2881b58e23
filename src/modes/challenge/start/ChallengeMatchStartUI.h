#pragma once

#include "ui/screens/UIBase.h"

class ControlTimerUI;
class Label;
class MatchStartTeamInfo;

/// The challenge, both teams with their starters, and the seconds until the match.
class ChallengeMatchStartUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(float seconds);
  void RefreshTime(float seconds);

 private:
  Ref<Label> label_PlayType, label_RankType, label_Stadium;
  Ref<MatchStartTeamInfo> uiAwayTeam, uiHomeTeam;
  /// The teams' names; these labels lie inside `uiAwayTeam` and `uiHomeTeam`.
  Ref<Label> label_AwayName, label_HomeName;
  Ref<ControlTimerUI> uiTimer;
};
