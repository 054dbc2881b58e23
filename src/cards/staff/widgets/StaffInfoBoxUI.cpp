/*
 * Fills the box from a staff card and a roster setup. Without a staff member it writes "-" as the
 * effect and stops, since the remaining steps dereference `staff`.
 */
#include "cards/staff/widgets/StaffInfoBoxUI.h"

#include "cards/rosters/SetInfo.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StaffInfoBoxUI)

void StaffInfoBoxUI::Describe(Fields& f) { FIELDS(uiStaffCard, label_EffectDesc, label_Count); }

void StaffInfoBoxUI::Apply(const Ptr<StaffBase>& staff, const TeamManage::SetInfo& setInfo) {
  UIUtil::SetLabel(label_EffectDesc, staff ? Staff::StaffUtility::GetTeamEffDesc(staff) : "-");
  if (!staff) return;
  uiStaffCard->Apply(staff);
  // The text is set for any position, but the label is active only for a manager.
  UIUtil::SetLabel(label_Count, Staff::StaffUtility::GetSameStyleDesc(*staff, setInfo.rosterNo, setInfo.isDH()));
  UIUtil::SetActive(label_Count, staff->staffPosition() == Staff::Position::Manager);
}
