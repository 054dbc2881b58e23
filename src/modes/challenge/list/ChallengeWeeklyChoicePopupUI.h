#pragma once

#include "ui/boxes/PopupUI.h"

class ChallengeWeeklyChoiceUI;

/// Announces this week's opponents, which are teams of other users. Those for action challenges stand beside those for
/// simulated ones.
class ChallengeWeeklyChoicePopupUI : public PopupUI {
 public:
  static Ref<ChallengeWeeklyChoicePopupUI> Open();

  void Describe(Fields& f) override;

 private:
  Ref<ChallengeWeeklyChoiceUI> weeklyChoiceTeam_Action, weeklyChoiceTeam_Simul;
};
