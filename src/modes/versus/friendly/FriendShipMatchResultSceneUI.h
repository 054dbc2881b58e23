#pragma once

#include "modes/versus/result/VersusMatchResultSceneUI.h"

class MatchRewardViewFrameUI;

/// The pages after a friendly match: they name both users, and it earns only gold and the pick.
class FriendShipMatchResultSceneUI : public VersusMatchResultSceneUI {
 public:
  void Describe(Fields& f) override;

 private:
  void ApplyTitle(MatchTopTitleUI& title) override;
  void ApplyRewardView() override;

  Ref<MatchRewardViewFrameUI> uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardItem;
};
