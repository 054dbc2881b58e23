#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/training/boxes/TrainingQuestionUI.h"

/// Asks whether to pay for taking back a phase of a card's training, so that it can be trained again.
class TrainingResetPopupUI : public TrainingQuestionUI {
 public:
  static Ref<TrainingResetPopupUI> Open(Callback<> onOk, bool isPitcher, TrainingPhase phase, TrainingGrade grade);
};
