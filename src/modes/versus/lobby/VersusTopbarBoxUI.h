#pragma once

#include "engine/base/Date.h"
#include "ui/screens/UIBase.h"

class Label;
struct VersusDescInfo;

/// The season and the time that it has left; the user's tickets and the time to the next.
class VersusTopbarBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusDescInfo& desc);

 private:
  void ApplyDateInfo(const VersusDescInfo& desc);
  void UpdateTime(TimeSpan remain);
  void ApplyTicketInfo(const VersusDescInfo& desc);
  void OnClickFriend();
  void OnClickVerusTicket();

  Ref<Label> label_DateTitle, label_TimeHour, label_TimeMinute, label_TimeSec, label_TicketCount, label_TicketTime;
  Ref<Object> go_TimeGroup;
};
