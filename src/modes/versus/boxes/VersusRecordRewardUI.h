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

/// One record mission: a bar shows how far the user has come, and marks the targets that earn a reward.
class VersusRecordRewardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Versus::RecordMission& missions, int type);

 private:
  Ref<Label> label_Score;
  Ref<ProgressBar> uiProgressBar;
  Ref<Unit::ScrollViewUI> uiSteps;
};
