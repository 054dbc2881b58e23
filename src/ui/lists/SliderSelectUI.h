#pragma once

class Button;
class Label;
class Slider;

namespace Unit {

/// Chooses a quantity by a slider, or by the buttons for the least, half and the most.
class SliderSelectUI : public Component {
 public:
  using dgOnSlicerFinish = Callback<int>;

  void Describe(Fields& f) override;
  void Initialize();

  // Both return whether there is anything to choose.
  bool Setting(int max, int min, int value);
  bool Setting(int max, int min, float rate);
  void ApplySlider(float sliderValue);
  void MoveSliderApplyLabel();

  int CurrValue() const { return CurrValue(GetCurrSliderValue()); }
  int CurrValue(float sliderValue) const;
  float GetCurrSliderValue() const;
  int gapValue() const { return maxValue - minValue; }

  void OnClickMaxButton() { ApplySlider(1); }
  void OnClickMiddleButton() { ApplySlider(0.5f); }
  void OnClickMinButton() { ApplySlider(0); }
  void OnCurrValue() { onFinish(CurrValue()); }

  /// Called when the finger leaves the slider.
  dgOnSlicerFinish onFinish;
  int maxValue = 0, minValue = 0;

 protected:
  void OnCreate() override { Initialize(); }

 private:
  void SetEnableUI(bool value);

  Ref<Slider> slider_Value;
  Ref<Label> label_Value;
  Ref<Button> button_Max, button_Middle, button_Min;
};

}  // namespace Unit
