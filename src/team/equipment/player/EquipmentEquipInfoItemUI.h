#pragma once

#include "ui/screens/UIBase.h"

class EquipUnit;
class Label;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// One equipment slot of the chosen card, and what the card wears in it.
class EquipmentEquipInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const EquipUnit& unit, int slotIndex, bool bPitcher);
  void SetSelected(bool bActive);

  Callback<> onClick;

 private:
  Ref<Unit::ItemUnitUI> itemUnitUX;
  Ref<Sprite> sprite_Selected, sprite_SlotIcon, sprite_SetMark;
  Ref<Label> label_EquipName, label_EquipStat;
  /// Holds everything that is hidden while the slot is empty.
  Ref<Object> goEffectRoot;
};
