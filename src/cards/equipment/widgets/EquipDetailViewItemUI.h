#pragma once

#include "ui/screens/UIBase.h"

class EquipBase;
class EquipSetStatIconItemUI;
class Label;
class PlayerBase;
class Sprite;

/// Describes a piece of equipment that a card wears: its bonuses, and which bonuses of its set the card has reached.
class EquipDetailViewItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const EquipBase& piece, const PlayerBase& wearer);

  Callback<> onEquipDetail, onUnEquip;

 private:
  Ref<Label> label_EquipName, label_EquipStat, label_EquipSetName;
  Ref<Sprite> sprite_EquipGrade;
  Ref<Object> root_Set;
  std::vector<Ref<EquipSetStatIconItemUI>> uiSetStatIcons;
};
