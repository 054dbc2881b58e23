#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Toggle;
namespace Unit {
class ScrollViewUI;
}

/// The teams against which a week's challenges are played are chosen among the users' teams. This lists what their
/// owners earn: each row is a rank among those teams; the first column is for being chosen, the others are for the days
/// that the team stays unbeaten.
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
