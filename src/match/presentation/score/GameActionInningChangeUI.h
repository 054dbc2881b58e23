#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/score/InningTitle.h"
#include "match/presentation/score/NextBatter.h"

class MatchScoreBoardUI;

/// Between two half-innings: the line score, the half-inning to come and the batters who are due up.
class GameActionInningChangeUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  /// The screen stays up until the next half-inning begins.
  void OnEnter(StateType state) override {
    if (state != StateType::ChangeInningEnd) PlayScreen::OnEnter(state);
  }
  void Apply() override;

 private:
  bool IsShownIn(StateType state) const override;

  Ref<MatchScoreBoardUI> match_ScoreRec;
  InningTitle inningInfos;
  std::vector<NextBatter> nextBatters;
};
