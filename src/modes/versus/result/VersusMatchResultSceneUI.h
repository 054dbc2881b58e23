#pragma once

#include "modes/results/ResultPagesUI.h"

/// The pages after a ranked match.
class VersusMatchResultSceneUI : public ResultPagesUI {
 public:
  void Init() override;

 protected:
  void ApplyTitle(MatchTopTitleUI& title) override;
  bool ApplyResultView() override;
  void ApplyRewardView() override;
  Ptr<Match::GameReward> reward() const override;
  void OnClickNext() override;
};
