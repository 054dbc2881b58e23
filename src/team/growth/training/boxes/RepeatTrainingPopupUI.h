#pragma once

#include "cards/PlayerEnums.h"
#include "team/growth/training/TrainingPrices.h"
#include "ui/boxes/PopupUI.h"

class EventDiscount;
class EventPriceUI;
class RepeatOptionsUI;

/// Asks for which grade and how often at most a phase is to be trained, and shows what that may cost.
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
