#pragma once

#include "modes/versus/result/VersusMatchResultSceneUI.h"

class MatchRewardViewFrameUI;

/// The pages after a friendly match. They name both users; the match only earns gold and the picked item.
class FriendShipMatchResultSceneUI : public VersusMatchResultSceneUI {
 public:
  void Describe(Fields& f) override;

 private:
  void ApplyTitle(MatchTopTitleUI& title) override;
  void ApplyRewardView() override;

  Ref<MatchRewardViewFrameUI> uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardItem;
};
