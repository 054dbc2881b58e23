/*
 * Adds the marks and the number of chosen pieces to the basic piece list. Apply sets the marks
 * before it fills the list, because the cells ask isSelected while they are filled.
 */
#include "team/equipment/exchange/EquipExchangeMaterialListUI.h"

#include "app/text/TextUtility.h"
#include "cards/equipment/exchange/SetInfo.h"
#include "engine/scene/FieldList.h"
#include "team/equipment/exchange/EquipExchangeToolTipUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipExchangeMaterialListUI)

void EquipExchangeMaterialListUI::Describe(Fields& f) {
  EquipPieceListUI::Describe(f);
  FIELDS(label_SelectEquipCount, uiToolTip);
}

void EquipExchangeMaterialListUI::Init() {
  EquipPieceListUI::Init();
  uiToolTip->Init();
}

void EquipExchangeMaterialListUI::Apply(const EquipUpgrade::SetInfo& setInfo) {
  SetSelected(setInfo);
  EquipPieceListUI::Apply(EquipManager::Inst().GetNoneEquips(), setInfo.equipFilterType, setInfo.equipSortType);
}

void EquipExchangeMaterialListUI::SetSelected(const EquipUpgrade::SetInfo& setInfo) {
  constexpr int kChosen = 929337;
  // The lambda holds a copy of setInfo, so the marks show the choice as it was at this call. After
  // each change SetSelected has to be called again.
  isSelected = [setInfo](const auto& piece) { return setInfo.IsEqurls(*piece); };
  EquipPieceListUI::SetSelected();
  UIUtil::SetActive(label_SelectEquipCount, setInfo.isSelItems());
  UIUtil::SetLabel(label_SelectEquipCount, Manage::Utility::GetStringFormat(kChosen, setInfo.selItemCount()));
}
