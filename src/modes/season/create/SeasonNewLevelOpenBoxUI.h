#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// Announces a level that the user has just earned.
class SeasonNewLevelOpenBoxUI : public UIBase {
 public:
  static Ref<SeasonNewLevelOpenBoxUI> Open(int level);

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void Apply(int seasonLevel);
  void OnClose();

  Ref<Sprite> sprite_GredeIcon, sprite_GredeIcon_Eff;
  Ref<Label> label_Desc;
};
