/*
 * Prepares the list of spare pieces for the chosen card and sets the two buttons that put a piece
 * on or take one off. `Apply` needs a chosen card and rebuilds the list, while `SetSelected` only
 * renews the marks and buttons.
 */
#include "team/equipment/player/EquipmentEquipSelectStepUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/WithSound.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/SetInfo.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/equipment/list/EquipPieceListUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipmentEquipSelectStepUI)

void EquipmentEquipSelectStepUI::Describe(Fields& f) {
  FIELDS(uiEquipList, uiEquipPitcherFilterBox, uiEquipBatterFilterBox, buttonEx_OnEquip, buttonEx_UnEquip);
  f("OnEquip", this, AppSound::With(UIEffectSound::Ok, onOnEquip));
  f("UnEquip", this, AppSound::With(UIEffectSound::Ok, onUnEquip));
  f("OnClickChangeStep", this, AppSound::With(UIEffectSound::MenuSelect, onChangePlayer));
}

void EquipmentEquipSelectStepUI::Init() { uiEquipList->Init(); }

void EquipmentEquipSelectStepUI::Apply(const PlayerEquipManage::SetInfo& setInfo) {
  bool isPitcher = setInfo.selPlayer()->isPitcher();
  // Pitchers and batters have separate filter boxes but share one list, so the box is swapped
  // before the list is used.
  uiEquipList->uiEquipFilterBox = isPitcher ? uiEquipPitcherFilterBox : uiEquipBatterFilterBox;
  uiEquipList->OnCloseBox();
  // Comes before the list is applied, so that the new cells are marked by the current choice.
  SetSelected(setInfo);
  uiEquipList->Apply(
      Those(EquipManager::Inst().GetNoneEquips(), [&](const auto& piece) { return piece->isPitcher() == isPitcher; }),
      setInfo.equipFilterType, setInfo.equipSortType);
}

void EquipmentEquipSelectStepUI::SetSelected(const PlayerEquipManage::SetInfo& setInfo) {
  // The lambda holds its own copy of the choice, so a later change in `setInfo` shows only after
  // another call.
  uiEquipList->isSelected = [chosen = setInfo.equipBase](const auto& piece) { return piece == chosen; };
  uiEquipList->SetSelected();
  UIUtil::SetButtonEnable(buttonEx_OnEquip, setInfo.isEQData());
  UIUtil::SetButtonEnable(buttonEx_UnEquip, setInfo.isWornItem());
}
