#pragma once

#include "modes/WeekBarUI.h"

struct VersusDescInfo;

/// With the time to the next ticket.
class VersusTopbarBoxUI : public WeekBarUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusDescInfo& desc);

 private:
  void OnClickFriend();

  Ref<Label> label_TicketTime;
  Ref<Object> go_TimeGroup;
};
