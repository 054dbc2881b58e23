/*
 * Shows one staff member of the roster being edited: the card, the team effect and, for a manager,
 * how many share his style.
 */
#include "team/staff/widgets/StaffInfoBoxUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/editor/SetInfo.h"
#include "team/staff/StaffBase.h"
#include "team/staff/StaffUtility.h"
#include "team/staff/widgets/StaffCardUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StaffInfoBoxUI)

void StaffInfoBoxUI::Describe(Fields& f) { FIELDS(uiStaffCard, label_EffectDesc, label_Count); }

void StaffInfoBoxUI::Apply(const Ptr<StaffBase>& staff, const TeamManage::SetInfo& setInfo) {
  // An empty place shows "-" for the effect, and the method stops before it reads the card.
  UIUtil::SetLabel(label_EffectDesc, staff ? Staff::StaffUtility::GetTeamEffDesc(staff) : "-");
  if (!staff) return;
  uiStaffCard->Apply(staff);
  int sharing = setInfo.roster()->GetSamePlayStyleCount(staff->staffStyle, setInfo.isDH());
  UIUtil::SetLabel(label_Count, Manage::Utility::GetStringFormat(941105, sharing, Roster::GetMaxCount()));
  // The count is filled in for everyone but shown only for a manager. With 7 sharing, the text is
  // built from 7 and the roster's maximum.
  UIUtil::SetActive(label_Count, staff->staffPosition() == Staff::Position::Manager);
}
