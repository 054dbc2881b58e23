/*
 * Keeps the caption in step with the value: Show calls ShowValue itself, so the text is written
 * again even if the value stays the same.
 */
#include "menu/options/OptionSwitch.h"

#include "ui/screens/UIUtil.h"

TEMPLATE("Option/Switch", OptionSwitch)

void OptionSwitch::Show(bool isOn) {
  SetQuietly(isOn);
  ShowValue();
}

void OptionSwitch::SetUsable(bool isUsable) {
  SetEnabled(isUsable);
  UIUtil::SetAlpha(object().Get<Sprite>(), isUsable ? 1 : 0.4f);
}

void OptionSwitch::ShowValue() {
  constexpr StringId kOn{991023}, kOff{991024};
  UIToggleEx::ShowValue();
  SetText(value() ? kOn : kOff);
}
