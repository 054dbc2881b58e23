#pragma once

#include "ui/screens/UIAttach.h"

class MatchResultBoardUI;
class MatchResultPitcherUI;
class MatchResultTeamRecUI;
class MatchResultVsEffGradeUI;
class MatchResultVsGradeUI;
class MatchResultVsPointGradeUI;
class MatchScoreBoardUI;

/// The base class of every mode's result screen. It creates those panels for which the layout has a place.
class MatchResultGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

 protected:
  UIAttach<MatchResultBoardUI> groupResultBoard;
  UIAttach<MatchScoreBoardUI> groupScoreBoard;
  UIAttach<MatchResultPitcherUI> groupPitcherRec;
  UIAttach<MatchResultTeamRecUI> groupMyTeamRec;
  UIAttach<MatchResultVsGradeUI> groupVersusGrade;
  UIAttach<MatchResultVsEffGradeUI> groupVersusEffGrade;
  UIAttach<MatchResultVsPointGradeUI> groupVersusPointGrade;

 private:
  /// Calls `visit` with each `group...` member and the path of its panel's usual layout.
  void ForEachGroup(auto visit);
};
