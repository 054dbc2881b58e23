#pragma once

#include "ui/screens/UIBase.h"

class MatchSituationInfoUI;

/// The latest plays of the current half-inning, as many as there are rows; a tap on it asks for all of them.
class MatchSituationListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Refresh();

  Callback<> onClickButton;

 private:
  void OnClickButton();

  std::vector<Ref<MatchSituationInfoUI>> rows;
};
