#pragma once

#include "ui/screens/UIBase.h"

class Button;
class PotentialAddStat;
class RepeatStepUI;

/// Lets the user choose the step at which a repeated grow-up ends.
class RepeatGrowUpBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Open(const PotentialAddStat& record, Callback<int> onStartRepeat);
  bool Shuts() override;

 private:
  void OnSelect(RepeatStepUI& cell);
  void OnRepeatGrowUp();
  void OnCancel();

  std::vector<Ref<RepeatStepUI>> stepUIs;
  Ref<Button> btn_OK;
  int destStep = 0;
  Callback<int> onStartRepeatGrowUp;
};
