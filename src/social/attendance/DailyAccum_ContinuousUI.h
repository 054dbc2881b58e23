#pragma once

#include "ui/screens/UIBase.h"

class DailyAccumContiUI;

/// The gifts for the days logged in, in all and in a row.
class DailyAccum_ContinuousUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Shows both, and takes today's.
  void Apply();
  /// They have come.
  void Adjust();

  /// The user has seen them.
  Callback<> onTaken;

 private:
  void Show();
  void OnFinishedEffect();

  Ref<DailyAccumContiUI> accumulateUI, continuousUI;
};
