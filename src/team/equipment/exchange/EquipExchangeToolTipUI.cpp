/*
 * Fills the table of points per grade once, in Init, and afterwards just shows it on press and
 * hides it on release or when the component is disabled.
 */
#include "team/equipment/exchange/EquipExchangeToolTipUI.h"

#include "cards/equipment/EquipUtility.h"
#include "cards/equipment/exchange/EquipExchangeTables.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipExchangeToolTipUI)

void EquipExchangeToolTipUI::EquipExchangePointUI::Describe(Fields& f) { FIELDS(label_Grade, label_Point); }

void EquipExchangeToolTipUI::Describe(Fields& f) {
  FIELDS(object_MainGroup, uiPointLst);
  f("OnPressTips", this, [this] { SetActiveInfo(true); });
  f("OnReleaseTips", this, [this] { SetActiveInfo(false); });
}

void EquipExchangeToolTipUI::Init() {
  const auto& rows = EquipExchangePointTBL::Rows();
  // The shorter of the two lists sets the limit: with 5 rows in the table the sixth pair of labels
  // stays untouched, and a seventh row would not be shown.
  for (int place = 0; place < std::min(Count(rows), Count(uiPointLst)); ++place) {
    UIUtil::SetLabel(uiPointLst[place].label_Grade, Equip::Utility::GetEquipGradeName(rows[place].equipKind));
    UIUtil::SetLabel(uiPointLst[place].label_Point, std::to_string(rows[place].point));
  }
  SetActiveInfo(false);
}

void EquipExchangeToolTipUI::SetActiveInfo(bool bActive) { UIUtil::SetActive(object_MainGroup, bActive); }
