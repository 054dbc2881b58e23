#pragma once

#include "match/stadium/StadiumScreen.h"

class Label;

/// The stadium's clock, which shows the device's time.
class StadiumTimeUI : public StadiumScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override { fTick = kRefreshSeconds; }
  using StadiumScreen::OnUpdate;

  Ref<Label> uiLabelHour, uiLabelMinute;

 protected:
  void OnUpdate() override;

 private:
  static constexpr float kRefreshSeconds = 30;

  float fTick = 0;
};
