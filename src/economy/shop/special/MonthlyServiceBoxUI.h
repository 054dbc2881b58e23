#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The premium services, in their tab of the special items' box.
// Partial: only what that box calls.
class MonthlyServiceBoxUI : public UIBase {
 public:
  void Apply(bool /*bEnable*/) { ShowNotOpenYet(); }
};
