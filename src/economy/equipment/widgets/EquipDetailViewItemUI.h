#pragma once

#include "ui/screens/UIBase.h"

class EquipBase;
class EquipSetStatIconItemUI;
class Label;
class PlayerBase;
class Sprite;

/// A full description of a worn piece: its bonuses, and how much of its set the card wears.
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
