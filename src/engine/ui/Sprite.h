#pragma once

#include "engine/ui/Widget.h"

class Atlas;

GAME_ENUM(FillDirection, uint8_t, None, Horizontal, Vertical, Radial)
GAME_ENUM(Flip, uint8_t, None, Horizontal, Vertical, Both)
/// How a picture meets a box of another shape.
GAME_ENUM(Fit, uint8_t, Stretch, Contain, Cover)

/// Shows one picture of an atlas, sliced when it has borders.
class Sprite : public Widget {
 public:
  /// In layouts: `sprite`, `atlas` (a path), and the rest under their names.
  void Describe(Fields& f) override;
  Vec2 NaturalSize(float maxWidth) override;
  void Draw(DrawList& list) override;

  /// A name that this atlas lacks, or that has no atlas, is looked for in the common one.
  Ptr<Atlas> atlas;
  /// Empty, "-" and "--" show nothing.
  std::string spriteName;
  FillDirection fillDirection = FillDirection::None;
  float fillAmount = 1;
  Flip flip = Flip::None;
  /// For pictures without borders.
  Fit fit = Fit::Stretch;
};
