/*
 * Gives a caption and an extra sprite a look for each button state, on top of what Button does.
 * SetState lets Backup store the present look as the normal one, runs the base class, and then
 * copies the look chosen by LookOf into the label and sprite. Only colours can fade; the other
 * settings change at once.
 */
#include "ui/controls/UIButtonEx.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Tween.h"
#include "ui/look/CustomColor.h"

COMPONENT(UIButtonEx)

UIButtonEx::UIButtonEx() : normalTextColor(CustomColor::Color_101), disabledTextColor(CustomColor::Basic_Disable) {
  disabledAlpha = 1;  // This button greys its caption itself.
}

void UIButtonEx::Describe(Fields& f) {
  Button::Describe(f);
  // The fields of the normal look are not listed, because Backup takes them from the label and the
  // extra sprite.
  FIELDS(textLabel, subSprite, spriteEx, hoverTextColor, isHoverGradient, hoverGradientTop, hoverGradientBot,
         hoverEffectStyle, hoverEffectColor, hoverEffectDistance, HoverSpriteColor, hoverSpriteEx, pressedTextColor,
         isPressedGradient, pressedGradientTop, pressedGradientBot, pressedEffectStyle, pressedEffectColor,
         pressedEffectDistance, PressedSpriteColor, pressedSpriteEx, disabledTextColor, isDisabledGradient,
         disabledGradientTop, disabledGradientBot, disabledEffectStyle, disabledEffectColor, disabledEffectDistance,
         DisableSpriteColor, disabledSpriteEx);
}

// The result refers to this button's own fields and copies nothing, so it must not outlive the
// button, and writing through it would change the settings.
UIButtonEx::Look UIButtonEx::LookOf(ButtonState state) {
  switch (state) {
    case ButtonState::Hover:
      return {hoverTextColor,   isHoverGradient,     hoverGradientTop, hoverGradientBot, hoverEffectStyle,
              hoverEffectColor, hoverEffectDistance, HoverSpriteColor, hoverSpriteEx};
    case ButtonState::Pressed:
      return {pressedTextColor,   isPressedGradient,     pressedGradientTop, pressedGradientBot, pressedEffectStyle,
              pressedEffectColor, pressedEffectDistance, PressedSpriteColor, pressedSpriteEx};
    case ButtonState::Disabled:
      return {disabledTextColor,      isDisabledGradient,  disabledGradientTop,
              disabledGradientBot,    disabledEffectStyle, disabledEffectColor,
              disabledEffectDistance, DisableSpriteColor,  disabledSpriteEx};
    default:
      return {normalTextColor,   isNormalGradient,     normalGradientTop, normalGradientBot, normalEffectStyle,
              normalEffectColor, normalEffectDistance, NormalSpriteColor, normalSpriteEx};
  }
}

void UIButtonEx::SetText(Text text) {
  if (textLabel) textLabel->SetText(std::move(text));
}

void UIButtonEx::ChangeSprite(const std::string& spritename) {
  hoverSprite = pressedSprite = disabledSprite = spritename;
  SetNormalSprite(spritename);
  // Calls the base version, so the new picture shows at once in the present state while the
  // caption and extra sprite stay untouched.
  if (state() != ButtonState::Normal) Button::SetState(state(), true);
}

void UIButtonEx::Backup() {
  // Once a state has been applied, the label carries that state's colours. Without the flag, a
  // second call during a hover would store the hover colour as the normal one.
  if (textLabel && !isTextBackup) {
    normalTextColor = textLabel->color;
    isNormalGradient = textLabel->gradient;
    normalGradientTop = textLabel->gradientTop;
    normalGradientBot = textLabel->gradientBottom;
    normalEffectStyle = textLabel->effect;
    normalEffectColor = textLabel->effectColor;
    normalEffectDistance = textLabel->effectDistance;
  }
  if (spriteEx && !isSpriteBackup) {
    normalSpriteEx = spriteEx->spriteName;
    NormalSpriteColor = spriteEx->color;
  }
  // A part that is still missing leaves its flag off, so a label assigned later is recorded by the
  // next SetState. Swapping one label for another without a call in between keeps the look of the
  // first.
  isTextBackup = static_cast<bool>(textLabel);
  isSpriteBackup = static_cast<bool>(spriteEx);
}

void UIButtonEx::SetState(ButtonState state, bool immediate) {
  // Must come before the changes below, which overwrite the look that it records.
  Backup();
  Button::SetState(state, immediate);
  Look look = LookOf(state);
  if (textLabel) {
    Fade(*textLabel, look.text, immediate);
    textLabel->gradient = look.gradient;
    textLabel->gradientTop = look.top;
    textLabel->gradientBottom = look.bottom;
    textLabel->effect = look.effect;
    textLabel->effectColor = look.effectColor;
    textLabel->effectDistance = look.effectDistance;
  }
  if (spriteEx) {
    Fade(*spriteEx, look.spriteColor, immediate);
    // A state without a picture of its own falls back to the normal one, and to an empty name if
    // there is none either.
    spriteEx->spriteName = look.sprite.value_or(normalSpriteEx.value_or(""));
    if (pixelSnap) spriteEx->MakePixelPerfect();
  }
}

void UIButtonEx::Fade(Widget& widget, Color color, bool immediate) {
  if (!immediate) {
    TweenColor::Begin(widget.object(), fadeDuration, color);
    return;
  }
  // A fade that is still running would overwrite the colour set below.
  if (Ref<TweenColor> running = widget.object().Get<TweenColor>()) running->Stop();
  widget.color = color;
}
