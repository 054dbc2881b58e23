#include "modes/results/rewards/HeldToolTipUI.h"

#include "ui/screens/UIUtil.h"

void HeldToolTipUI::Describe(Fields& f) {
  FIELD(object_MainGroup);
  METHOD(OnPressTips);
  METHOD(OnReleaseTips);
}

void HeldToolTipUI::SetActiveInfo(bool bActive) { UIUtil::SetActive(object_MainGroup, bActive); }
