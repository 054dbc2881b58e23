#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Toggle;
namespace Unit {
class ScrollViewUI;
}

/// The rewards for users whose own team is chosen as a challenge: a row for each place, a column for each day.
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
