#pragma once

#include "ui/screens/UIBase.h"

class MatchSituationInfoUI;

/// The latest plays of the running half-inning, as many as it has rows; a tap on it asks for all.
class MatchSituationListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Refresh();

  Callback<> onClickButton;

 private:
  void OnClickButton();

  std::vector<Ref<MatchSituationInfoUI>> rows;
};
