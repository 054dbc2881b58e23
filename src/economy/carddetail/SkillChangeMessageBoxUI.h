#pragma once

#include "ui/boxes/RevealBoxUI.h"

class Label;
class Sprite;

/// Shows for a moment which new skill has replaced a card's old one.
class SkillChangeMessageBoxUI : public RevealBoxUI {
 public:
  static Ref<SkillChangeMessageBoxUI> Open(int newSkillUID, int prevSkillUID);

  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int newSkillUID, int prevSkillUID);

 private:
  Ref<Label> label_PrevSkill, label_NewSkill, label_Desc;
  Ref<Sprite> sprite_PrevSkill, sprite_NewSkill;
};
