#include "ui/lists/SliderSelectUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Slider.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(SliderSelectUI)

void SliderSelectUI::Describe(Fields& f) {
  FIELDS(slider_Value, label_Value, button_Max, button_Middle, button_Min);
  METHOD(OnClickMaxButton);
  METHOD(OnClickMiddleButton);
  METHOD(OnClickMinButton);
}

void SliderSelectUI::Initialize() {
  if (!slider_Value) return;
  slider_Value->onChange.Set({this, &SliderSelectUI::MoveSliderApplyLabel});
  slider_Value->onDragFinished.Set({this, &SliderSelectUI::OnCurrValue});
}

bool SliderSelectUI::Setting(int max, int min, int value) {
  if (max < min) std::swap(max, min);
  return Setting(max, min, max == min ? 1.f : static_cast<float>(value - min) / static_cast<float>(max - min));
}

bool SliderSelectUI::Setting(int max, int min, float rate) {
  maxValue = std::max(max, min);
  minValue = std::min(max, min);
  if (slider_Value) slider_Value->steps = gapValue() > 9 ? 0 : gapValue() + 1;
  ApplySlider(rate);
  SetEnableUI(gapValue() != 0);
  return gapValue() != 0;
}

void SliderSelectUI::ApplySlider(float sliderValue) {
  if (slider_Value) slider_Value->Set(sliderValue);
  MoveSliderApplyLabel();
}

void SliderSelectUI::MoveSliderApplyLabel() { UIUtil::SetLabel(label_Value, std::to_string(CurrValue())); }

int SliderSelectUI::CurrValue(float sliderValue) const {
  if (gapValue() == 1) return sliderValue >= 0.5f ? maxValue : minValue;
  // The slider's value may have been rounded down, and would then give one less than the quantity that was set.
  double place = std::nextafter(sliderValue, 2.f);
  return minValue + static_cast<int>(std::clamp(place, 0., 1.) * gapValue());
}

float SliderSelectUI::GetCurrSliderValue() const { return slider_Value ? slider_Value->value() : 0; }

void SliderSelectUI::SetEnableUI(bool value) {
  UIUtil::SetEnable(slider_Value, value);
  UIUtil::SetButtonEnable(button_Max, value);
  UIUtil::SetButtonEnable(button_Min, value);
  UIUtil::SetButtonEnable(button_Middle, value && gapValue() != 1);
}

}  // namespace Unit
