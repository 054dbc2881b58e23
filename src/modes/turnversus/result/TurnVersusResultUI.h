#pragma once

#include "modes/results/MatchResultGroupUI.h"

class MatchTopTitleUI;

/// Shown when the half-inning that the user has just played was the last: the result of the match, and the user's
/// points.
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
