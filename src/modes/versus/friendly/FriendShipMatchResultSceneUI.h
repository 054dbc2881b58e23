#pragma once

#include "modes/versus/result/VersusMatchResultSceneUI.h"

class MatchRewardViewFrameUI;

/// The pages after a friendly match, with the names of both users. The match earns nothing but gold, and the item that
/// the user finds under one of several cards.
class FriendShipMatchResultSceneUI : public VersusMatchResultSceneUI {
 public:
  void Describe(Fields& f) override;

 private:
  void ApplyTitle(MatchTopTitleUI& title) override;
  void ApplyRewardView() override;

  Ref<MatchRewardViewFrameUI> uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardItem;
};
