#pragma once

#include "ui/screens/UIBase.h"

class AddStatUnitUI;
class EquipDetailViewItemUI;
class EquipSetOnOffUI;
class EquipmentEquipInfoItemUI;
class Sprite;
namespace PlayerEquipManage {
class SetInfo;
}
namespace Unit {
class PlayerBaseUI;
}

/// Shows the chosen card and its six slots for equipment. Beside them are the card's stats, or a full description of
/// the equipment in one slot.
class EquipmentPlayerInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Shows nothing if no card is chosen.
  void Apply(const PlayerEquipManage::SetInfo& setInfo);

  Callback<int> onClickSlot;
  /// Called when the user closes the description of a piece.
  Callback<> onEquipDetail;
  Callback<> onUnEquip;

 private:
  Ref<Object> goCard;
  Ref<Unit::PlayerBaseUI> uiPlayerBase;
  Ref<AddStatUnitUI> uiAddStatUnits;
  Ref<EquipSetOnOffUI> uiSetOnOff;
  std::vector<Ref<EquipmentEquipInfoItemUI>> uiEquipInfoItems;
  Ref<EquipDetailViewItemUI> uiDetailViewItem;
  Ref<Sprite> sprite_Shihouette;
};
