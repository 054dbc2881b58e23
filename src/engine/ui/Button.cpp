/*
 * Turns touches into a look. The press and hover flags and the enabled flag are boiled down to one
 * state by Refresh, SetState chooses the picture, tint and scale for it, and OnAnimate blends
 * towards them. The look is computed from a remembered normal look and not from what is on screen,
 * so repeated changes do not pile up.
 */
#include "engine/ui/Button.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Ease.h"
#include "engine/ui/Panel.h"

COMPONENT(Button)

void Button::Describe(Fields& f) {
  FIELDS(onClick, tintTarget, hoverTint, pressedTint, disabledTint, hoverSprite, pressedSprite, disabledSprite,
         pressedScale, disabledAlpha, fadeDuration, pixelSnap);
}

void Button::AddCompanions() {
  object().GetOrAdd<Sprite>();
  object().GetOrAdd<TouchArea>();
}

void Button::OnCreate() {
  // The attribute `onClick` in a layout sets this field on the button and on its touch area. Only one may keep it, or
  // its methods would be called twice.
  Ref<TouchArea> area = object().GetOrAdd<TouchArea>();
  if (area->onClick.methods == onClick.methods) area->onClick.methods.clear();
  if (!tintTarget) tintTarget = object().Get<Sprite>();
  if (!enabled()) Refresh(true);
}

// Forgets the finger, so that a button that is enabled or shown again does not come back pressed.
void Button::OnDisable() {
  pressed_ = hovered_ = false;
  Refresh(true);
}

void Button::SetEnabled(bool value) {
  if (value == enabled()) return;
  Component::SetEnabled(value);
  if (!object().isTemplate()) Refresh(true);  // `OnEnable` and `OnDisable` aren't called on a hidden button.
}

// A button that is hidden or disabled takes its new look at once instead of fading.
void Button::OnPress(bool pressed) {
  pressed_ = pressed;
  Refresh(!isActiveAndEnabled());
}

void Button::OnHover(bool over) {
  hovered_ = over;
  Refresh(!isActiveAndEnabled());
}

void Button::Refresh(bool immediate) {
  using enum ButtonState;
  // Disabled wins over pressed, and pressed over hover.
  ButtonState state = !enabled() ? Disabled : pressed_ ? Pressed : hovered_ ? Hover : Normal;
  // An unchanged state is set again only to cut short a fade that is still running.
  if (state == state_ && (!immediate || fade_ >= 1)) return;
  if (!std::exchange(initialised_, true)) OnInit();
  SetState(state, immediate);
}

void Button::SetState(ButtonState state, bool immediate) {
  state_ = state;
  const std::array tints{Color::White(), hoverTint, pressedTint, disabledTint};
  const std::array sprites{std::string(), hoverSprite, pressedSprite, disabledSprite};
  const std::string& sprite = At(sprites, ToInt(state));
  ShowSprite(sprite);
  Dim(state == ButtonState::Disabled);

  // The fade starts from the look shown last, so a change in the middle of a fade does not jump.
  fromTint_ = tint_;
  fromScale_ = scale_;
  bool hasOwnPicture = !sprite.empty() && sprite != normalSprite_;
  // A picture made for the state is shown untinted; the tint stands in where there is none.
  toTint_ = hasOwnPicture ? Color::White() : At(tints, ToInt(state));
  toScale_ = state == ButtonState::Pressed ? pressedScale : 1;
  fade_ = immediate || fadeDuration <= 0 ? 1 : 0;
  if (fade_ >= 1) ShowLook(toTint_, toScale_);
}

void Button::SetNormalSprite(std::string name) {
  // While a state's own picture is showing, only the remembered name changes, and the new picture
  // appears when the normal one is next needed.
  bool showsOther = tintTarget && tintTarget->spriteName == writtenSprite_ && writtenSprite_ != normalSprite_;
  normalSprite_ = std::move(name);
  if (tintTarget && !showsOther) tintTarget->spriteName = writtenSprite_ = normalSprite_;
}

void Button::ShowSprite(const std::string& name) {
  if (!tintTarget) return;
  // A name that the button did not write came from other code, or from the layout on the first
  // call.
  if (tintTarget->spriteName != writtenSprite_) normalSprite_ = tintTarget->spriteName;
  writtenSprite_ = name.empty() ? normalSprite_ : name;
  if (std::exchange(tintTarget->spriteName, writtenSprite_) != writtenSprite_ && pixelSnap) {
    tintTarget->MakePixelPerfect();
  }
}

void Button::Dim(bool dimmed) {
  // With a disabledAlpha of 1 or more, or without a change, no panel is added.
  if (disabledAlpha >= 1 || std::exchange(dimmed_, dimmed) == dimmed) return;
  object().GetOrAdd<Panel>()->alpha = dimmed ? disabledAlpha : 1;
}

void Button::ShowLook(Color tint, float scale) {
  if (tintTarget) {
    if (tintTarget->color != writtenColor_) normalColor_ = tintTarget->color;
    tintTarget->color = writtenColor_ = normalColor_ * tint;
  }
  // With a scale of 2 set from outside, a press at 0.95 writes 1.9, and the release writes 2
  // again.
  if (object().localScale != writtenScale_) normalScale_ = object().localScale;
  object().localScale = writtenScale_ = normalScale_ * Vec3(scale, scale, 1);
  tint_ = tint;
  scale_ = scale;
}

void Button::OnAnimate() {
  if (fade_ >= 1) return;
  // It shrinks quickly under the finger, and springs back more slowly.
  bool springs = toScale_ > fromScale_;
  // With the default fadeDuration of 0.08, shrinking takes 0.08 seconds and springing back 0.2.
  fade_ += Time::realDelta / (springs ? 2.5f * fadeDuration : fadeDuration);
  if (fade_ >= 1) return ShowLook(toTint_, toScale_);
  float eased = Eased(springs ? Ease::OutBack : Ease::Out, fade_);
  ShowLook(Lerp(fromTint_, toTint_, Eased(Ease::Out, fade_)), std::lerp(fromScale_, toScale_, eased));
}
