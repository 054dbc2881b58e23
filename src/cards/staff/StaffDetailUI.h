#pragma once

#include "ui/text/StringUIs.h"

class StaffBase;
class StaffCardUI;

/// Both faces of a staff card and the career of the person on it.
class StaffDetailUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<StaffBase>& staff);

 private:
  Ref<StaffCardUI> frontCard, backCard;
  Unit::StringUIs stringUIs;
  Ref<Label> label_Career, label_Championship, label_Advance;
};
