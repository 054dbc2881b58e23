#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/training/TrainingPrices.h"
#include "ui/boxes/PopupUI.h"

class EventDiscount;
class EventPriceUI;
class RepeatOptionsUI;

/// A training can be repeated for a better grade. Lets the user choose at which grade, or after how many runs, that
/// ends; shows what it may cost.
class RepeatTrainingPopupUI : public PopupUI {
 public:
  /// Called with the goal and the number of runs.
  using Answer = Callback<TrainingGrade, int>;

  static Ref<RepeatTrainingPopupUI> Open(TrainingPrice run, TrainingPrice reset, Answer onClickOk);

  void Describe(Fields& f) override;

 private:
  void ApplyOptions();
  int selectTranningCount() const;
  /// The phase is reset before every run but the first.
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
