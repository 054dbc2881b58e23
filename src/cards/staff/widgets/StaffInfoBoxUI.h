#pragma once

#include "ui/screens/UIBase.h"

class Label;
class StaffBase;
class StaffCardUI;
namespace TeamManage {
class SetInfo;
}

/// A staff member with his effect, and for a manager how many of the roster share his style.
class StaffInfoBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<StaffBase>& staff, const TeamManage::SetInfo& setInfo);

 private:
  Ref<StaffCardUI> uiStaffCard;
  Ref<Label> label_EffectDesc, label_Count;
};
