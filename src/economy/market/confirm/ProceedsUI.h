#pragma once

#include "ui/screens/UIBase.h"

class Label;
namespace Auction {
struct Proceeds;
}

/// The sum that a seller gets, line by line, and what fee and bonus are.
class ProceedsUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `tradeNo` is empty for several sales.
  void Apply(const Auction::Proceeds& sale, const Text& tradeNo);

 private:
  Ref<Label> label_Price, label_FeeTitle, label_Fee, label_BonusTitle, label_Bonus, label_EventTitle, label_Event,
      label_Paid, label_No, label_ConcessionDesc;
  Ref<Object> go_Bonus, go_Event;
};
