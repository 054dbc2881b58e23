#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class Sprite;

/// Announces a level that the user has just earned.
class SeasonNewLevelOpenBoxUI : public PopupUI {
 public:
  static Ref<SeasonNewLevelOpenBoxUI> Open(int level);

  void Describe(Fields& f) override;

 private:
  void Apply(int seasonLevel);

  Ref<Sprite> sprite_GredeIcon, sprite_GredeIcon_Eff;
  Ref<Label> label_Desc;
};
