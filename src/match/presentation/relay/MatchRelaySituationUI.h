#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class MatchSituationListUI;
class MatchSituationViewUI;
class SimulTeamHeader;

/// Both teams, and under the one at bat the plays of this half-inning.
class MatchRelaySituationUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

  /// Shows the play-by-play up to the last play that the other screens have shown.
  void UpdateSituation();

 private:
  bool IsShownIn(StateType state) const override { return Match::IsDuringHalf(state); }
  void Apply() override;
  void OnDisable() override { isUpToDate = false; }

  Ref<SimulTeamHeader> unit_AwayInfo, unit_HomeInfo;
  Ref<MatchSituationListUI> list_Away, list_Home;
  Ref<MatchSituationViewUI> uiSituation;
  /// The part that is hidden while the lineups are shown.
  Ref<Object> go_Situation;
  bool isUpToDate = false;
};
