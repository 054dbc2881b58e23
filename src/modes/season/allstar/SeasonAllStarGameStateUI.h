#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"

class Label;
class MatchRewardViewFrameUI;

/// The panel of the season's home screen when the all-star game is due.
class SeasonAllStarGameStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

 private:
  Ref<Label> label_ButtonName;
  Ref<MatchRewardViewFrameUI> frame_Reward;
};
