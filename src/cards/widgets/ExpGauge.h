#pragma once

class Label;
class ProgressBar;

/// A bar of experience with its percentage; it changes colour when it is full.
class ExpGauge : public Component {
 public:
  void Describe(Fields& f) override;
  /// From 0 to 100. A caption is shown in place of the percentage.
  void SetPercent(double percent, const Text& caption = {});
  void SetColors(Color filling, Color full);

 private:
  Ref<ProgressBar> bar;
  Ref<Label> label_Percent;
  Color fillingColor = Color::Bytes(3, 162, 93), fullColor = Color::Bytes(82, 255, 180);
};
