#pragma once

#include "ui/screens/UIBase.h"

class MatchSituationInfoUI;

/// The latest plays of the current half-inning, as many as there are rows. A tap on the list asks for the plays of the
/// whole match.
class MatchSituationListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Refresh();

  Callback<> onClickButton;

 private:
  void OnClickButton();

  std::vector<Ref<MatchSituationInfoUI>> rows;
};
