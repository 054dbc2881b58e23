#pragma once

#include "ui/screens/UIAttach.h"

class MatchResultBoardUI;
class MatchResultPitcherUI;
class MatchResultTeamRecUI;
class MatchResultVsEffGradeUI;
class MatchResultVsGradeUI;
class MatchResultVsPointGradeUI;
class MatchScoreBoardUI;

/// The base of every mode's result screen: it makes each panel for which the layout has a place.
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
  /// With the path of the panel that a group takes when the layout gives it no template.
  void ForEachGroup(auto visit);
};
