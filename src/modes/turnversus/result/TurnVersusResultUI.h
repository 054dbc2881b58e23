#pragma once

#include "modes/results/MatchResultGroupUI.h"

class MatchTopTitleUI;

/// The result of a match that the user's turn has ended, and the user's points.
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
