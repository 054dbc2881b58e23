#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class MatchRewardViewFrameUI;

/// The home's panel when the home run derby is due.
class SeasonHomerunDerbyStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<MatchRewardViewFrameUI> frame_Reward;
};
