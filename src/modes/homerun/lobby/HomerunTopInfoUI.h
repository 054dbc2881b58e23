#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// The week, the time until it closes, and the tickets; always as the manager has them.
class HomerunTopInfoUI : public UIBase {
 public:
  /// Like "2026 season · Week 3".
  static std::string WeekTitle();

  void Describe(Fields& f) override;

 protected:
  void OnEnable() override { OnUpdate(); }
  void OnUpdate() override;

 private:
  void OnClickChargeTicket();

  Ref<Label> label_DateTitle, label_TimeHour, label_TimeMinute, label_TimeSec, label_TicketCount;
};
