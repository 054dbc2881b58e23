/*
 * Displays a success chance and what raises it. The figures are shown as passed in, so the caller
 * must work out the total; events and staff are set separately and do not change the numbers.
 */
#include "team/growth/widgets/SuccessRateUI.h"

#include "cards/staff/StaffCardUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"
#include "ui/text/DecimalNumber.h"

COMPONENT(SuccessRateUI)

void SuccessRateUI::Describe(Fields& f) {
  FIELDS(baseRate, bonusRate, totalRate, evtGroup, tooltip_evt, teamEffectGroup, sprite_TeamEffect, label_TeamEffect);
}

void SuccessRateUI::Reset() {
  Apply_Rate(0, 0, 0);
  SetStaffTeamEffect(nullptr);
}

void SuccessRateUI::Apply_Rate(double base, double bonus, double total) {
  constexpr int kDigits = 2;
  baseRate->Set_Value(base, kDigits);
  bonusRate->Set_Value(bonus, kDigits);
  totalRate->Set_Value(total, kDigits);
}

void SuccessRateUI::Set_Event(const std::string& lines) {
  evtGroup->SetActive(!lines.empty());
  // A hidden badge keeps its old text, which is replaced before it can be seen again.
  if (!lines.empty()) tooltip_evt->SetString(lines);
}

void SuccessRateUI::SetStaffTeamEffect(const Ptr<StaffBase>& staff) {
  StaffCard::Utility::ShowTeamEffect(teamEffectGroup, sprite_TeamEffect, label_TeamEffect, staff);
}
