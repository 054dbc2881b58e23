/*
 * Colours a caption and a sprite on top of what Toggle shows. ShowValue sets both from the value,
 * while Highlight changes only the caption.
 */
#include "ui/controls/UIToggleEx.h"

#include "engine/scene/FieldList.h"

COMPONENT(UIToggleEx)

void UIToggleEx::Describe(Fields& f) {
  Toggle::Describe(f);
  FIELD(textLabel);
  f("tinted", sprite);  // In layouts, `sprite` already names the toggle's picture.
  FIELDS(NormalColor, CheckColor, PressColor, NormalSpriteColor, CheckSpriteColor);
}

void UIToggleEx::SetText(Text text) {
  if (textLabel) textLabel->SetText(std::move(text));
}

void UIToggleEx::ShowValue() {
  Toggle::ShowValue();
  Highlight(false);
  if (sprite) sprite->color = value() ? CheckSpriteColor : NormalSpriteColor;
}

void UIToggleEx::Highlight(bool on) {
  // A press colour equal to the normal one counts as none, so a checked caption then keeps
  // `CheckColor` while it is pressed.
  if (!textLabel || (on && PressColor == NormalColor)) return;
  textLabel->color = on ? PressColor : value() ? CheckColor : NormalColor;
}
