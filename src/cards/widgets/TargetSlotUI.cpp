/*
 * Shows the chosen card with its name and an enabled button, or, without one, a hint and a
 * disabled button.
 */
#include "cards/widgets/TargetSlotUI.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/DualCardItem.h"
#include "cards/widgets/ExpGauge.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TargetSlotUI)

void TargetSlotUI::Describe(Fields& f) {
  FIELDS(dualCardItem, gauge, btn_Select, label_Name, label_SlotDesc, label_BtnSelect, emptyText, selectText, hasGauge,
         onSelect);
  METHOD(OnClickSelect);
}

void TargetSlotUI::SelectTarget(const Ptr<PlayerBase>& player) {
  dualCardItem->SetActive(bool(player));
  // The gauge is set here only when the slot is emptied, so that it does not keep the last card's
  // progress.
  player ? dualCardItem->Apply(player) : gauge->SetPercent(0);
  UIUtil::SetActive(gauge, hasGauge);
  UIUtil::SetLabel(label_Name, player ? player->fullName() : "");
  UIUtil::SetActive(UIUtil::SetLabel(label_SlotDesc, emptyText), !player);
  UIUtil::SetLabel(label_BtnSelect, selectText);
  btn_Select->SetEnabled(bool(player));
}
