#pragma once

#include "modes/WeekBarUI.h"

struct VersusDescInfo;

/// The lobby's bar, which also shows the time until the next ticket.
class VersusTopbarBoxUI : public WeekBarUI {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusDescInfo& desc);

 private:
  void OnClickFriend();

  Ref<Label> label_TicketTime;
  Ref<Object> go_TimeGroup;
};
