#include "modes/results/SortTagUI.h"

#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(SortTagUI)
COMPONENT(SortRecordTagUI)

void SortTagUI::Init() {
  uiName = object().GetInChildren<Label>();
  uiArrowUp = object().Find<Sprite>("Sprite_ArrowUp");
  uiArrowDown = object().Find<Sprite>("Sprite_ArrowDown");
  UIUtil::SetActive(uiArrowUp, false);
  UIUtil::SetActive(uiArrowDown, false);
}

void SortTagUI::Apply(bool bActive, bool bLesser) {
  if (!uiName) return;
  uiName->color = bActive ? CustomColor::Color_12 : CustomColor::Color_10;
  UIUtil::SetColor(uiArrowUp, CustomColor::Color_12);
  UIUtil::SetColor(uiArrowDown, CustomColor::Color_12);
  UIUtil::SetActive(object().Find("Sprite_Active"), bActive);
  UIUtil::SetActive(uiArrowUp, bActive && bLesser);
  UIUtil::SetActive(uiArrowDown, bActive && !bLesser);
}

void SortTagUI::Apply(const Text& strName, bool bActive, bool bLesser) {
  UIUtil::SetLabel(uiName, strName);
  Apply(bActive, bLesser);
}

void SortRecordTagUI::Describe(Fields& f) {
  FIELD(recType);
  METHOD(OnClickEvent);
}

void SortRecordTagUI::Apply(UnitEnum::PlayerRecord type, const Text& strName, bool bActive, bool bLesser) {
  recType = type;
  Apply(strName, bActive, bLesser);
}

}  // namespace Unit
