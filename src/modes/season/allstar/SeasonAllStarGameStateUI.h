#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class Label;
class MatchRewardViewFrameUI;

/// The home's panel when the all-star game is due.
class SeasonAllStarGameStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<Label> label_ButtonName;
  Ref<MatchRewardViewFrameUI> frame_Reward;
};
