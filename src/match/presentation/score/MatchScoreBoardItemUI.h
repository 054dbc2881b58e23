#pragma once

#include "ui/screens/UIBase.h"

class Label;
namespace Match {
class GameScore;
}

/// One column of a line score: an inning or a total, the away team above the home team.
class MatchScoreBoardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Text& title, const Text& topValue, const Text& botValue);
  void Apply(const Text& title, int topValue, int botValue);
  /// A half-inning that has not begun shows a dash.
  virtual void Apply(const Match::GameScore& score, int inning);

 protected:
  Ref<Label> label_Title, label_TopValue, label_BotValue;
};

/// An inning's column in which the runs stand out, and the innings to come recede.
class GameScoreBoardItemUI : public MatchScoreBoardItemUI {
 public:
  void Describe(Fields& f) override;
  using MatchScoreBoardItemUI::Apply;
  void Apply(const Match::GameScore& score, int inning) override;

 private:
  Color color_GainScore, color_NoneScore, color_PassGame, color_NoneGame, color_NoneGameScore;
};
