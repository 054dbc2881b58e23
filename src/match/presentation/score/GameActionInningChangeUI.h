#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/score/InningTitle.h"

class CardUI;
class Label;
class MatchScoreBoardUI;
namespace Match {
class Player;
}  // namespace Match

/// Between two halves: the line score, the half to come and the batters who are due up.
class GameActionInningChangeUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  /// It stays up until the next half begins.
  void OnEnter(StateType state) override {
    if (state != StateType::ChangeInningEnd) PlayScreen::OnEnter(state);
  }
  void Apply() override;

 private:
  struct NextBatter {
    void Describe(Fields& f);
    void Apply(const Match::Player& batter) const;

    Ref<CardUI> smallCardItem;
    Ref<Label> label_Record;
  };

  bool IsShownIn(StateType state) const override;

  Ref<MatchScoreBoardUI> match_ScoreRec;
  InningTitle inningInfos;
  std::vector<NextBatter> nextBatters;
};
