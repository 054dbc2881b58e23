#pragma once

class Label;

namespace Unit {

/// A number in two labels: its whole part, and its point with the fraction.
class DecimalNumber : public Component {
 public:
  void Describe(Fields& f) override;
  /// Cut, never rounded, after `digit` decimals.
  void Set_Value(double value, int digit);

 private:
  Ref<Label> label_Demical, label_Decimal;
};

}  // namespace Unit
