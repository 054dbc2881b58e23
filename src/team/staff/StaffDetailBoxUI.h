#pragma once

#include "app/frame/NotOpenYet.h"
#include "ui/base/UIBase.h"

class StaffBase;

/// The popup with all there is to know about one staff card.
class StaffDetailBoxUI : public UIBase {
 public:
  static void OpenDetail(const Ptr<StaffBase>& /*staff*/) { ShowNotOpenYet(); }
};
