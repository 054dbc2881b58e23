#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "engine/ui/Toggle.h"

/// A toggle whose caption and sprite take a colour for each state.
class UIToggleEx : public Toggle {
 public:
  void Describe(Fields& f) override;

  void SetValue(bool value) { Set(value); }
  std::string text() const { return textLabel ? textLabel->text() : std::string(); }
  void SetText(Text text);

  Ref<Label> textLabel;
  Ref<Sprite> sprite;
  Color NormalColor, CheckColor, PressColor;
  Color NormalSpriteColor, CheckSpriteColor;
  /// A screen's own tag, such as the index of a tab.
  std::any param;

  void OnPress(bool pressed) override { Highlight(pressed); }
  void OnClickCancelled() override { Highlight(false); }
  void OnHover(bool over) override { Highlight(over); }

 protected:
  void ShowValue() override;

 private:
  void Highlight(bool on);
};
