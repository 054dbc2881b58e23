#pragma once

#include "cards/equipment/exchange/EquipExchangeTables.h"
#include "cards/equipment/exchange/SetInfo.h"
#include "ui/screens/UIBase.h"

class Button;
class EquipExchangeMainListUI;
class EquipExchangeMaterialListUI;
class Sprite;

/// The equipment exchange: the user picks a slot, fills it with points by giving up spare equipment, and claims its
/// reward once it is full.
class EquipExchangeUI : public UIBase {
 public:
  /// The title of the exchange's questions and error boxes.
  static constexpr StringId kTitle{929308};

  void Describe(Fields& f) override;
  void Init() override;
  /// Chooses the first slot.
  void Apply();
  /// Redraws slots and pieces, with no piece chosen.
  void Refresh() { SetEquipExchangeUI(); }

 private:
  using EquipFilterType = TeamManage::Equip::EquipFilterType;
  using EquipSortType = TeamManage::Equip::EquipSortType;

  bool isSelSlot() const { return selKind != EquipExchangeType::Exchange_None && selIndex >= 1; }
  /// If the user tries to use a slot of an event that is over, tells them, chooses the first slot and returns true.
  bool HasEnded(bool isOfEvent);
  void SetEquipExchangeUI();
  void SetSelected();
  void SetButtonState();
  void SetSelectBGState();

  void OnSelect_EquipList(EquipExchangeType slotKind, int slotNo);
  void OnSelectEquip(const Ptr<EquipBase>& eqBase);
  void OnClickEquipFilter(EquipFilterType type);
  void OnClickEquipSort(EquipSortType type);
  void OnClick_ExchangePoint();
  void OnClick_ExchangeReward(EquipExchangeType slotKind, int slotNo);
  void OnClick_Delete();
  void OnClick_Reset();

  Ref<EquipExchangeMainListUI> uiExchangeMainList;
  Ref<EquipExchangeMaterialListUI> uiExchangeMaterialList;
  Ref<Button> buttonEx_OnExchange, buttonEx_OnDelete;
  /// The edge of the material list has the colour of the chosen slot. In spite of its name, `sprite_EventSelect` shows
  /// while the event's slot is not the chosen one.
  Ref<Sprite> sprite_MatLstEdge, sprite_EventSelect;
  EquipUpgrade::SetInfo setInfo;
  EquipExchangeType selKind = EquipExchangeType::Exchange_None;
  int selIndex = 0;
};
