#pragma once

#include "engine/ui/Sprite.h"
#include "engine/ui/TouchArea.h"

GAME_ENUM(ButtonState, int, Normal, Hover, Pressed, Disabled)

/// Raises `onClick`, and shows by tint, sprite and size what the finger does to it.
class Button : public Component, public TouchListener {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override;

  /// A disabled button is greyed and ignores touches.
  void SetEnabled(bool value);
  ButtonState state() const { return state_; }
  virtual void SetState(ButtonState state, bool immediate);
  /// Changes the picture of the normal state, whatever the state is now.
  void SetNormalSprite(std::string name);

  Event onClick;
  /// The sprite on its own object unless the layout names another.
  Ref<Sprite> tintTarget;
  /// These multiply the sprite's own colour.
  Color hoverTint{0.94f, 0.94f, 0.94f, 1}, pressedTint{0.78f, 0.78f, 0.78f, 1}, disabledTint{0.6f, 0.6f, 0.6f, 1};
  /// Empty keeps the normal picture.
  std::string hoverSprite, pressedSprite, disabledSprite;
  float pressedScale = 0.95f;
  /// Fades all that is on the button.
  float disabledAlpha = 0.6f;
  float fadeDuration = 0.08f;
  /// If true, the sprite takes the size of its picture whenever the button's state changes the picture.
  bool pixelSnap = false;

  void OnPress(bool pressed) override;
  void OnClickCancelled() override { OnPress(false); }
  void OnHover(bool over) override;
  bool AcceptsTouches() const override { return enabled(); }

 protected:
  /// Called once, before the first change of state.
  virtual void OnInit() {}
  void OnCreate() override;
  void OnEnable() override { Refresh(true); }
  void OnDisable() override;
  void OnAnimate() override;

 private:
  void Refresh(bool immediate);
  void ShowSprite(const std::string& name);
  void Dim(bool dimmed);
  void ShowLook(Color tint, float scale);

  ButtonState state_ = ButtonState::Normal;
  bool pressed_ = false, hovered_ = false, initialised_ = false;
  // `written...` is the look that the button itself has set last. If other code changes it, that becomes the new normal
  // look.
  std::string normalSprite_, writtenSprite_;
  Color normalColor_, writtenColor_, tint_, fromTint_, toTint_;
  Vec3 normalScale_{1}, writtenScale_{1};
  float scale_ = 1, fromScale_ = 1, toScale_ = 1, fade_ = 1;
  bool dimmed_ = false;
};
