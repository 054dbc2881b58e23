#pragma once

#include "cards/equipment/EquipType.h"
#include "cards/equipment/EquipUnit.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// One equipment slot of a card in a list: the piece's kind and grade, and whether it counts for a set.
class EquipGradeIconItemUI : public UIBase {
 public:
  static std::string GetGradeName(int grade);
  static Color GetGradeColor(int grade);
  static Color GetDecoColor(int grade);
  /// Empty for a kind without an icon.
  static std::string GetIconSprite(EquipType type);

  void Describe(Fields& f) override;
  /// Null shows an empty slot.
  void Apply(const std::vector<SetEquip>& sets, const EquipUnit* equipUnit);

 private:
  Ref<Sprite> sprite_EquipIcon, sprite_Deco, sprite_Grade;
  Ref<Label> label_Grade;
};
