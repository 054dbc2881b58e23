#pragma once

#include "ui/screens/UIBase.h"

class DailyAccumContiUI;

/// The gifts for the days logged in, in all and in a row.
class DailyAccum_ContinuousUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Shows both strips and asks the server for today's gifts.
  void Apply();
  /// Stamps today on both strips; call it when the gifts have come.
  void Adjust();

  /// Called when the user has seen today's gifts.
  Callback<> onTaken;

 private:
  void Show();
  void OnFinishedEffect();

  Ref<DailyAccumContiUI> accumulateUI, continuousUI;
};
