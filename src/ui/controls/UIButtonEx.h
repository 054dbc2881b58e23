#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Label.h"

/// A button whose caption and extra sprite follow its state.
class UIButtonEx : public Button {
 public:
  UIButtonEx();
  void Describe(Fields& f) override;
  void SetState(ButtonState state, bool immediate) override;

  std::string text() const { return textLabel ? textLabel->text() : std::string(); }
  void SetText(Text text);
  Color textColor() const { return textLabel ? textLabel->color : Color::White(); }
  /// Takes the present look of the caption and of the extra sprite as their normal one. Only the first call counts.
  void Backup();
  /// Shows the same picture in all states.
  void ChangeSprite(const std::string& spritename);
  void SetActive(bool value) { object().SetActive(value); }

  Ref<Label> textLabel;
  Ref<Sprite> subSprite, spriteEx;

  Color normalTextColor;
  bool isNormalGradient = false;
  Color normalGradientTop, normalGradientBot{0.7f, 0.7f, 0.7f, 1};
  LabelEffect normalEffectStyle = LabelEffect::Shadow;
  Color normalEffectColor = Color::Black();
  Vec2 normalEffectDistance{1};

  Color hoverTextColor = Color::Bytes(225, 200, 150);
  bool isHoverGradient = false;
  Color hoverGradientTop, hoverGradientBot{0.7f, 0.7f, 0.7f, 1};
  LabelEffect hoverEffectStyle = LabelEffect::Shadow;
  Color hoverEffectColor = Color::Black();
  Vec2 hoverEffectDistance{1};

  Color pressedTextColor = Color::Bytes(183, 163, 123);
  bool isPressedGradient = false;
  Color pressedGradientTop, pressedGradientBot{0.7f, 0.7f, 0.7f, 1};
  LabelEffect pressedEffectStyle = LabelEffect::Shadow;
  Color pressedEffectColor = Color::Black();
  Vec2 pressedEffectDistance{1};

  Color disabledTextColor;
  bool isDisabledGradient = false;
  Color disabledGradientTop, disabledGradientBot{0.7f, 0.7f, 0.7f, 1};
  LabelEffect disabledEffectStyle = LabelEffect::Shadow;
  Color disabledEffectColor = Color::Black();
  Vec2 disabledEffectDistance{1};

  Color NormalSpriteColor, HoverSpriteColor, PressedSpriteColor, DisableSpriteColor;
  /// The names of the extra sprite's pictures; a state that has none shows the normal one.
  std::optional<std::string> normalSpriteEx, hoverSpriteEx, pressedSpriteEx, disabledSpriteEx;

 protected:
  void OnInit() override { Backup(); }

 private:
  /// The fields of one state.
  struct Look {
    Color& text;
    bool& gradient;
    Color &top, &bottom;
    LabelEffect& effect;
    Color& effectColor;
    Vec2& effectDistance;
    Color& spriteColor;
    std::optional<std::string>& sprite;
  };
  Look LookOf(ButtonState state);
  void Fade(Widget& widget, Color color, bool immediate);

  bool isTextBackup = false, isSpriteBackup = false;
};
