#pragma once

#include "team/equipment/list/EquipOptionBoxes.h"

class Button;
class EquipPieceListUI;
namespace PlayerEquipManage {
class SetInfo;
}

/// The second step of giving a card its equipment: the spare pieces that it can wear.
class EquipmentEquipSelectStepUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the pieces from the top.
  void Apply(const PlayerEquipManage::SetInfo& setInfo);
  void SetSelected(const PlayerEquipManage::SetInfo& setInfo);

  Callback<> onOnEquip, onUnEquip, onChangePlayer;
  Ref<EquipPieceListUI> uiEquipList;

 private:
  Ref<EquipManageEquipmentFilterBoxUI> uiEquipPitcherFilterBox, uiEquipBatterFilterBox;
  Ref<Button> buttonEx_OnEquip, buttonEx_UnEquip;
};
