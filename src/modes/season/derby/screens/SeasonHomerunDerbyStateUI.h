#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class MatchRewardViewFrameUI;

/// The panel of the season's home screen when the home run derby is due.
class SeasonHomerunDerbyStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<MatchRewardViewFrameUI> frame_Reward;
};
