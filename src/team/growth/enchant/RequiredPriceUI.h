#pragma once

class ExpGauge;
class Label;
class MaterialChoice;

/// An enchant needs experience, for which the user gives up other cards and items. Shows what the target has, what the
/// chosen ones would add, and what is still missing.
class RequiredPriceUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const MaterialChoice& choice);
  /// Lets the bar rise after cards or items were turned into experience.
  void UpdateSlider(int64_t preValue, int64_t matPrice, int64_t requiredPrice);

  Callback<> onEffFinish;

 private:
  Routine GoDestSlider(double from, double to);
  void ShowPercent(double gathered, double withMaterials);

  /// `uiSlider` shows the experience that the target has. `uiSlider_Change`, which lies behind it, shows what the
  /// target would have with the chosen materials.
  Ref<ExpGauge> uiSlider, uiSlider_Change;
  Ref<Label> label_RequiredPrice, label_RequiredPriceValue;
  Ref<Object> go_MaxEffect;
  /// How long the bar rises, in seconds.
  float moveTime = 0.5f;
};
