#pragma once

#include "ui/screens/UIBase.h"

class Label;
namespace Auction {
struct Proceeds;
}

/// The money that a seller gets, line by line, with an explanation of fee and bonus.
class ProceedsUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `tradeNo` is empty if several cards were sold.
  void Apply(const Auction::Proceeds& sale, const Text& tradeNo);

 private:
  Ref<Label> label_Price, label_FeeTitle, label_Fee, label_BonusTitle, label_Bonus, label_EventTitle, label_Event,
      label_Paid, label_No, label_ConcessionDesc;
  Ref<Object> go_Bonus, go_Event;
};
