#pragma once

#include "modes/results/MatchResultGroupUI.h"

class MatchTopTitleUI;

/// The result of a match that two users have played in turns, and the user's points. Shown if the half-inning that the
/// user has just played was the last.
class TurnVersusResultUI : public MatchResultGroupUI {
 public:
  void Describe(Fields& f) override;
  void Apply();

  Callback<> onClickNext;

 private:
  void OnClickGradeInfo();
  void OnClickGameRecord();
  void OnClickNext();

  Ref<MatchTopTitleUI> uiTitle;
};
