#pragma once

#include "ui/boxes/PopupUI.h"

class Button;
class PotentialAddStat;
class RepeatStepUI;

/// The potential of a stat grows in steps, and the game can go on growing it by itself. In this box the user chooses
/// the step at which it stops.
class RepeatGrowUpBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Open(const PotentialAddStat& record, Callback<int> onStartRepeat);

 private:
  void OnSelect(RepeatStepUI& cell);
  void OnRepeatGrowUp();

  std::vector<Ref<RepeatStepUI>> stepUIs;
  Ref<Button> btn_OK;
  int destStep = 0;
  Callback<int> onStartRepeatGrowUp;
};
