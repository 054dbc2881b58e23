#pragma once

#include "economy/equipment/exchange/EquipExchangeTables.h"
#include "economy/equipment/exchange/SetInfo.h"
#include "ui/screens/UIBase.h"

class Button;
class EquipExchangeMainListUI;
class EquipExchangeMaterialListUI;
class Sprite;

/// The point exchange: the user picks a slot, and then the spare pieces that he gives up for it.
class EquipExchangeUI : public UIBase {
 public:
  /// Of its questions, and of the boxes that say what went wrong.
  static constexpr StringId kTitle{929308};

  void Describe(Fields& f) override;
  void Init() override;
  /// Starts at the first slot.
  void Apply();
  /// Draws slots and pieces anew, with no piece chosen.
  void Refresh() { SetEquipExchangeUI(); }

 private:
  using EquipFilterType = TeamManage::Equip::EquipFilterType;
  using EquipSortType = TeamManage::Equip::EquipSortType;

  bool isSelSlot() const { return selKind != EquipExchangeType::Exchange_None && selIndex >= 1; }
  /// Whether that slot went with its event; then it says so and starts anew.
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
  /// The edge of the material list takes the colour of the chosen slot; that of the event's slot is there while another
  /// is chosen.
  Ref<Sprite> sprite_MatLstEdge, sprite_EventSelect;
  EquipUpgrade::SetInfo setInfo;
  EquipExchangeType selKind = EquipExchangeType::Exchange_None;
  int selIndex = 0;
};
