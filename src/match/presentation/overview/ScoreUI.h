#pragma once

#include "engine/ui/Label.h"
#include "team/widgets/TeamInfoUI.h"

namespace GameUI {

/// A team's panel with marks for the user's side and the side at bat.
class MatchTeamInfoUI : public Unit::TeamInfoUI {
 public:
  void Describe(Fields& f) override;
  void FindUIs();
  void Apply(const Match::TeamInfo& team, bool bAttackTeam = false);

  Ref<Object> go_IsUserTeam, go_IsAttackTeam;
};

/// Two teams and their runs, which are set by the screen that contains this widget.
class ScoreUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam, int awayScore, int homeScore,
             bool isAwayAttack);
  void Refresh(int awayScore, int homeScore, bool isAwayAttack);

  void SetScore(int away, int home);
  void SetIsAttackTEam(bool bAway);
  void SetIsUserTeam(bool bAway);
  void SetTeamName(int awayID, int homeID, UnitEnum::Language language, UnitEnum::Length length);
  void SetTeamColor(int awayID, int homeID);

 private:
  Ref<MatchTeamInfoUI> game_AwayTeam, game_HomeTeam;
  Ref<Label> label_AwayScore, label_HomeScore;
};

}  // namespace GameUI
