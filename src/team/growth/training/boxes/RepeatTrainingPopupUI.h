#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/training/TrainingPrices.h"
#include "ui/boxes/PopupUI.h"

class EventDiscount;
class EventPriceUI;
class RepeatOptionsUI;

/// A phase of a card's training can be repeated for a better grade. Lets the user choose the grade at which to stop,
/// and how often to train at most; shows what it may cost.
class RepeatTrainingPopupUI : public PopupUI {
 public:
  /// Called with the two choices: the grade, and how often to train at most.
  using Answer = Callback<TrainingGrade, int>;

  static Ref<RepeatTrainingPopupUI> Open(TrainingPrice run, TrainingPrice reset, Answer onClickOk);

  void Describe(Fields& f) override;

 private:
  void ApplyOptions();
  int selectTranningCount() const;
  /// The phase is reset before each training but the first.
  int nResetCount() const { return selectTranningCount() - 1; }
  void SetCostLabel();
  void OnClickOk();
  void OnClose() override { SetActive(false); }

  Ref<RepeatOptionsUI> trainingGoalUI, trainingCountUI;
  Ref<EventPriceUI> pointCost, resetCost;
  Ref<EventDiscount> perfectEvent;
  TrainingPrice run_, reset_;
  Answer onClickOk;
};
