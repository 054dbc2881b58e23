#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/training/boxes/TrainingQuestionUI.h"

class Label;
class PlayerBase;
struct PassDownPrice;

/// Asks whether to pay for moving a phase of training to another card.
class TrainingPassDownPopUI : public TrainingQuestionUI {
 public:
  static Ref<TrainingPassDownPopUI> Open(Callback<> onOk, const PlayerBase& source, TrainingPhase phase,
                                         const PassDownPrice& price);

  void Describe(Fields& f) override;

 private:
  Ref<Label> label_Message, label_TicketCount;
};
