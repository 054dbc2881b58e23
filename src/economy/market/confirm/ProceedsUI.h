#pragma once

#include "ui/screens/UIBase.h"

class Label;
namespace Auction {
struct Proceeds;
}

/// The sum that a seller gets, line by line.
class ProceedsUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::Proceeds& sale);

 private:
  Ref<Label> label_Price, label_FeeTitle, label_Fee, label_BonusTitle, label_Bonus, label_EventTitle, label_Event,
      label_Paid;
  Ref<Object> go_Bonus, go_Event;
};
