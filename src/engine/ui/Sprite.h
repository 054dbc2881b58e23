#pragma once

#include "engine/draw/Image.h"
#include "engine/ui/Widget.h"

class Atlas;

/// Shows one picture of an atlas, sliced when it has borders.
class Sprite : public Widget {
 public:
  /// In layouts, `spriteName` is called `sprite`, and `atlas` is a path.
  void Describe(Fields& f) override;
  Vec2 NaturalSize(float maxWidth) override;
  void Draw(DrawList& list) override;

  /// The sprite is looked for in the common atlas if this one is null or lacks it.
  Ptr<Atlas> atlas;
  /// Empty, "-" and "--" show nothing.
  std::string spriteName;
  FillDirection fillDirection = FillDirection::None;
  float fillAmount = 1;
  Flip flip = Flip::None;
  /// For pictures without borders.
  Fit fit = Fit::Stretch;

 private:
  const Image* image();

  std::string foundName_;
  Ptr<Atlas> foundIn_;
  const Image* found_ = nullptr;
};
