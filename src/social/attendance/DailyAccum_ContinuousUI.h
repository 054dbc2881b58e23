#pragma once

#include "ui/screens/UIBase.h"

class DailyAccumContiUI;

/// Two strips of login gifts: one for all days on which the user has logged in, the other for consecutive days.
class DailyAccum_ContinuousUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Shows both strips and asks the server for today's gifts.
  void Apply();
  /// Puts a stamp on today in both strips; call it when the server has granted the gifts.
  void Adjust();
  /// True while one of today's stamps is landing.
  bool ActiveEffectCheck() const;

  /// Called when the user has seen today's gifts.
  Callback<> onTaken;

 private:
  void Show();
  void OnFinishedEffect();

  Ref<DailyAccumContiUI> accumulateUI, continuousUI;
};
