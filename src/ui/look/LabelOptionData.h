#pragma once

#include "engine/ui/Label.h"

struct UILabelEffectData {
  LabelEffect style = LabelEffect::None;
  Color color = Color::Black();
  Vec2 spacing{1};
};

struct UILabelGradationData {
  bool isGradation = false;
  Color topColor, botColor;
};

/// One numbered look for labels.
struct LabelOptionData {
  int uID = 0;
  FontStyle fontStyle = FontStyle::Normal;
  UILabelEffectData effect;
  UILabelGradationData gradation;
  Vec2 spacing{0};

  /// If this look has no gradient, the label's gradient colours stay as they are.
  void ApplyTo(Label& label) const;
};

/// The look of a card's name, in ids of the colour table.
struct LabelOptionInfo {
  int nameColorID = 0;
  int effectOption = 0;
  int effColorID = 0;
  Vec2 effectSpacing{0};
  bool isGradation = false;
  int topGradationColorID = 0, botGradationColorID = 0;
  Vec2 spacing{0};
};
