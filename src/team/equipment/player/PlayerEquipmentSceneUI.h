#pragma once

#include "ui/screens/UIBase.h"

class EquipmentEquipSelectStepUI;
class EquipmentPlayerInfoUI;
class EquipmentPlayerSelectStepUI;

/// The chosen card, and beside it the list from which the user picks: first the cards, then the equipment.
class PlayerEquipmentSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Ref<EquipmentPlayerInfoUI> uiPlayerInfo;
  Ref<EquipmentPlayerSelectStepUI> uiPlayerSelect;
  Ref<EquipmentEquipSelectStepUI> uiEquipSelect;
};
