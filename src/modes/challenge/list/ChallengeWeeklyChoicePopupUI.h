#pragma once

#include "ui/boxes/InfoBoxUI.h"

class ChallengeWeeklyChoiceUI;

/// Announces the teams of the week: those of the action challenges beside those of the simulated ones.
class ChallengeWeeklyChoicePopupUI : public InfoBoxUI {
 public:
  static Ref<ChallengeWeeklyChoicePopupUI> Open();

  void Describe(Fields& f) override;

 private:
  Ref<ChallengeWeeklyChoiceUI> weeklyChoiceTeam_Action, weeklyChoiceTeam_Simul;
};
