#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
namespace Unit {
class ScrollViewUI;
}
namespace Versus {
struct RecordMission;
}

/// How far the user has come in one record mission: a bar with its steps and their rewards.
class VersusRecordRewardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Versus::RecordMission& missions, int type);

 private:
  Ref<Label> label_Score;
  Ref<ProgressBar> uiProgressBar;
  Ref<Unit::ScrollViewUI> uiSteps;
};
