/*
 * Draws one step as done, choosable or closed, and passes each tap to onSelect, even on a step
 * that can't be chosen, so the receiver has to test isChoosable.
 */
#include "team/growth/potential/growup/RepeatStepUI.h"

#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/growth/PotentialAddStat.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RepeatStepUI)

void RepeatStepUI::Describe(Fields& f) {
  FIELDS(sprite_BG, go_Selected, label_StepNo, label_Step, label_SuccessRate, defalutColor, closedColor);
  METHOD(OnClickStep);
}

void RepeatStepUI::SetUI(const PotentialAddStat& record, int stepNo) {
  constexpr StringId kDone{926639};
  constexpr float kClosedAlpha = 0.2f;
  step = stepNo;
  // With an openSum of 5 and a grownSum of 3, steps 1 to 3 are done, 4 and 5 can be chosen, and 6
  // onwards are faded.
  bool grownable = step <= record.openSum(), isGrown = step <= record.grownSum();
  isChoosable = grownable && !isGrown;
  SetSelect(false);
  UIUtil::SetLabel(label_StepNo, std::to_string(step));
  for (const Ref<Label>& label : {label_StepNo, label_Step}) UIUtil::SetAlpha(label, grownable ? 1 : kClosedAlpha);
  UIUtil::SetColor(sprite_BG, grownable ? defalutColor : closedColor);
  const PotentialStatData* row = ManagePotentialStatTBL::GetData(step);
  UIUtil::SetLabel(label_SuccessRate, isGrown ? Text(kDone) : Text(row ? row->rateText() : ""));
}
