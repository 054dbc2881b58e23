#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Toggle;
namespace Unit {
class ScrollViewUI;
}

/// Some users' teams are chosen as the opponents in a week's challenges. This lists what their owners earn, with a row
/// for each rank among those teams. The first column has the reward for being chosen; the others have the rewards for
/// each day that the team stays unbeaten.
class ChallengeChoiceRewardPopupUI : public PopupUI {
 public:
  static Ref<ChallengeChoiceRewardPopupUI> Open();

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void SetList(Challenge::ActionType actionType);
  void OnClickTab();

  Ref<Toggle> toggle_Action;
  std::vector<Ref<Label>> label_RewardTitle;
  Ref<Unit::ScrollViewUI> unit_ScrollViewUI;
};
