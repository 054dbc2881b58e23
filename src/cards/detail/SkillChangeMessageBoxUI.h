#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// Shows for a moment which skill a card has drawn in place of its old one.
class SkillChangeMessageBoxUI : public UIBase {
 public:
  static Ref<SkillChangeMessageBoxUI> Open(int newSkillUID, int prevSkillUID);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void Apply(int newSkillUID, int prevSkillUID);
  void OnClose();

 private:
  void OnUpdate() override;
  void SetAniState(bool isActive);

  Ref<Object> ani_Skill;
  Ref<Label> label_PrevSkill, label_NewSkill, label_Desc;
  Ref<Sprite> sprite_PrevSkill, sprite_NewSkill;
  bool isActiveAni = false;
  ExpireTimer timer;
};
