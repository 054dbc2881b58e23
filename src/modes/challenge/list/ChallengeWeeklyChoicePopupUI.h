#pragma once

#include "ui/boxes/PopupUI.h"

class ChallengeWeeklyChoiceUI;

/// Announces the users' teams that are this week's opponents: those for action challenges beside those for simulated
/// ones.
class ChallengeWeeklyChoicePopupUI : public PopupUI {
 public:
  static Ref<ChallengeWeeklyChoicePopupUI> Open();

  void Describe(Fields& f) override;

 private:
  Ref<ChallengeWeeklyChoiceUI> weeklyChoiceTeam_Action, weeklyChoiceTeam_Simul;
};
