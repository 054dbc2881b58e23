#pragma once

#include "modes/results/MatchResultGroupUI.h"

class MatchRewardViewFrameUI;
class MatchTopTitleUI;

/// The result of a challenge match, and a second page with the gold that it has earned.
class ChallengeMatchEndSceneUI : public MatchResultGroupUI {
 public:
  void Describe(Fields& f) override;
  void ActiveResultView();
  void ActiveRewardView();

  /// Called when the user leaves, from either page.
  Callback<> onLeave;

 private:
  void ShowPage(const Ref<Object>& page);
  void OnClickGameRecord();
  void OnClickNext();

  Ref<MatchTopTitleUI> uiTitle;
  Ref<Object> go_ResultView, go_RewardView;
  /// Only shown after a win.
  Ref<Object> go_Effect;
  Ref<MatchRewardViewFrameUI> uiRewardResult, uiRewardMatch;
};
