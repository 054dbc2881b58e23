/*
 * Fits the season's titles, views and reward into the page sequence of ResultPagesUI.
 */
#pragma once

#include "modes/results/ResultPagesUI.h"

class SeasonMatchResultViewUI;
class SeasonMatchRewardViewUI;

/// The pages after a game of the season.
class SeasonMatchResultSceneUI : public ResultPagesUI {
 public:
  void Init() override;

 private:
  void ApplyTitle(MatchTopTitleUI& title) override;
  bool ApplyResultView() override;
  void ApplyRewardView() override;
  Ptr<Match::GameReward> reward() const override;
  bool isAutoPick() const override;

  // Both are looked up in Init and are dereferenced unchecked afterwards, so Init must come first.
  Ref<SeasonMatchResultViewUI> uiResultView;
  Ref<SeasonMatchRewardViewUI> uiRewardView;
};
