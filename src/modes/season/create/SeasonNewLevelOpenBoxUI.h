#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class Sprite;

/// Announces that the user has opened another level of difficulty for the season.
class SeasonNewLevelOpenBoxUI : public PopupUI {
 public:
  static Ref<SeasonNewLevelOpenBoxUI> Open(int level);

  void Describe(Fields& f) override;

 private:
  void Apply(int seasonLevel);

  Ref<Sprite> sprite_GredeIcon, sprite_GredeIcon_Eff;
  Ref<Label> label_Desc;
};
