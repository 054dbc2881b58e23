#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class ClipPlayer;
class Label;
class MatchBatterSituationItem;
class MatchPitcherSituationItem;
class MatchSituationListUI;
class MatchSituationViewUI;
class SimulTeamHeader;
namespace Match {
class Player;
}

/// The team at bat with its batter, those due up and its latest plays, and the team in the field with its pitcher.
class MatchSimulSituationUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnEnter(StateType state) override;
  bool IsShownIn(StateType state) const override;

 private:
  void ApplyBatter();
  void ApplyNextBatters();

  Ref<SimulTeamHeader> unit_OffenceInfo, unit_DefenceInfo;
  Ref<MatchPitcherSituationItem> item_Pitcher;
  Ref<MatchBatterSituationItem> item_Batter;
  std::vector<Ref<MatchBatterSituationItem>> item_NextBatters;
  Ref<ClipPlayer> ani_NextBatters;
  Ref<Label> label_CurBatterResults;
  Ref<MatchSituationListUI> list_Plays;
  Ref<MatchSituationViewUI> uiSituation;
  Ref<Match::Player> shownBatter;
};
